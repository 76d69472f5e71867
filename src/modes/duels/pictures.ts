import { ownPictures } from '#art/picture';
import { dusk, moonlight, morning, windowOn } from '#modes/duels/ground';

export const pictures = ownPictures('duels', {
  arena: windowOn(dusk),
  break: windowOn(moonlight),
  online: windowOn(morning),
});
