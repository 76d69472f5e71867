import { ownPictures } from '#art/picture';
import { moonlight } from '#modes/duels/ground';

export const pictures = ownPictures('breakbattle', { ground: moonlight });
