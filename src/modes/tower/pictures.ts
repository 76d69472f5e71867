import { chest } from '#art/chest';
import { pagoda } from '#art/pagoda';
import { ownPictures } from '#art/picture';

export const pictures = ownPictures('tower', {
  chest,
  pagoda1: pagoda(5, 330, ['#1f4456', '#5fa39c', '#a8402f', '#5e2a30']),
  pagoda2: pagoda(4, 180, ['#20365c', '#7fa3d8', '#4a5f8c', '#26304f']),
  pagoda3: pagoda(4, 180, ['#1e4a3a', '#78c79a', '#4d7a55', '#26443a']),
  pagoda4: pagoda(4, 180, ['#5a2430', '#e08a6a', '#96443a', '#4f2230']),
});
