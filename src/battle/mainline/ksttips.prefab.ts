import { ksttips } from '#battle/mainline/ksttips';
import { toggle } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { jadeButton, paperText, sheet } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'ksttips',
    part(ksttips),
    { size: 'large', height: 640, title: '侠义之道' },
    paperText('text_count', '', { at: [0, 216], fontSize: 32, bold: true }),
    paperText('', '24:00重置', { at: [290, 216], anchor: [1, 0.5], fontSize: 20 }),
    sheet('', [600, 196], { at: [0, 78] }),
    progressBoxes('boxes_points', 4, 520, { at: [-16, 96] }),
    paperText('text_tips', 428001, { at: [0, -64], size: [590, 0], overflow: 'wrap', align: 'left', fontSize: 22 }),
    paperText('', '与低于自身10%战力的玩家组队共同通关章节可获得对应的侠义值', {
      at: [0, -124],
      size: [590, 0],
      overflow: 'wrap',
      align: 'left',
      fontSize: 22,
    }),
    toggle(
      'check_gou',
      { at: [-230, -196], size: [80, 80] },
      sprite('', 'ui/check/off'),
      sprite('mark', 'ui/check/on'),
    ),
    paperText('', '组队不消耗体力，仅获得侠义值', { at: [-196, -196], anchor: [0, 0.5], fontSize: 24 }),
    jadeButton('btn_shop', '侠义商店', { at: [0, -262] }),
  );
