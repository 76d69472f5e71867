import { pagoda } from '#art/pagoda';
import { ownPictures } from '#art/picture';

export const pictures = ownPictures('trials', {
  pagoda: pagoda(5, 330, ['#1f4456', '#5fa39c', '#a8402f', '#5e2a30']),
});
