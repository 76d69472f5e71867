import { ownPictures } from '#art/picture';
import { dusk } from '#modes/duels/ground';

export const pictures = ownPictures('arena', { ground: dusk });
