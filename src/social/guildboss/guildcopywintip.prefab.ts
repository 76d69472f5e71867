import { part } from '#engine/prefab';
import { guildcopywintip } from '#social/guildboss/guildcopywintip';
import { hurtBoxes } from '#social/guildboss/hurtboxes';
import { paperText, paperTitle } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'guildcopywintip',
    part(guildcopywintip),
    { size: 'large', height: 560, title: '讨伐结果' },
    paperText('', '本次伤害', { at: [0, 190], fontSize: 26 }),
    paperText('text_hp', '', { at: [0, 140], fontSize: 56, family: 'title' }),
    hurtBoxes('hurt_boxes', { at: [0, 50] }),
    paperTitle('', 109009, { at: [0, -72] }),
    paperText('text_none', '', { at: [0, -160], fontSize: 26 }),
    goodsGrid('lv_drop', { at: [0, -170] }),
  );
