import { resultPopup } from '#battle/result/gameover.prefab';
import { gameover_team } from '#battle/result/gameover_team';
import { mateCell } from '#battle/result/matecell';
import { part } from '#engine/prefab';

export default () =>
  resultPopup(
    'gameover_team',
    part(gameover_team),
    mateCell('mate_left', { at: [-246, 146] }),
    mateCell('mate_right', { at: [246, 146] }),
  );
