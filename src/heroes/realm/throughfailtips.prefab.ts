import { part, sprite } from '#engine/prefab';
import { throughfailtips } from '#heroes/realm/throughfailtips';
import { struck } from '#heroes/realm/thunder';
import { feastTip } from '#heroes/training/feast';
import { colour, heading, nightText } from '#ui/blocks';

export default () =>
  struck(
    feastTip(
      'throughfailtips',
      part(throughfailtips),
      '渡劫失败',
      sprite('', 'ui/panel/dark', { at: [0, -60], size: [560, 290] }),
      nightText('txt_showtips', 410019, { at: [0, 40], size: [500, 40], fontSize: 28 }),
      nightText('txt_showpercent', 410020, { at: [0, -30], fontSize: 26, color: colour.straw }),
      heading('txt_nextpercent', '', { at: [0, -110], fontSize: 76, color: colour.gain }),
    ),
  );
