import { skillShares, statistica } from '#battle/result/statistica';
import { part } from '#engine/prefab';
import { emptyText, sheet } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'statistica',
    part(statistica),
    { size: 'large', height: 700, title: '伤害统计' },
    sheet('', [636, 600], { at: [0, -20] }),
    skillShares('lv_skills', { at: [0, -20], size: [620, 580] }),
    emptyText('text_empty', '还没有造成伤害', { at: [0, -20] }),
  );
