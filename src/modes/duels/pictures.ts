import { ownPictures } from '#art/picture';
import { dusk, moonlight, morning, windowOn } from '#modes/duels/ground';

/** The places of the battles against players, and windows into them. */
export const pictures = ownPictures('duels', {
  ...{ dusk, moonlight, morning },
  arena: windowOn(dusk),
  break: windowOn(moonlight),
  online: windowOn(morning),
});
