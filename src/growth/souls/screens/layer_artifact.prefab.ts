import { column, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { nested, node, part, sprite } from '#engine/prefab';
import { choiceButton } from '#equipment/altar/choicebutton';
import { layer_artifact } from '#growth/souls/screens/layer_artifact';
import { layer_artifactbase } from '#growth/souls/screens/layer_artifactbase';
import { layer_artifactlist } from '#growth/souls/screens/layer_artifactlist';
import suit from '#growth/souls/screens/layer_artifactlistcell.prefab';
import { soulCell } from '#growth/souls/screens/soulcell';
import { largeGoldButton, nightText, paperText, paperTitle, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import pair from '#ui/icons/kinds/c_artifact.prefab';
import { pxlistview } from '#ui/lists/pxlistview';

const TYPES = [204084, 204085] as const;
const BESIDE = 155;

const place = (type: 1 | 2): Node =>
  node(
    '',
    { at: [type === 1 ? -202 : 202, 232] },
    sprite('', 'effect/glow', { size: [190, 190], color: 0x9be4ff, opacity: 150 }),
    itemIcon(`icon_${type}`),
    nightText('', TYPES[type - 1], { at: [0, -66], fontSize: 24, bold: true }),
  );

/** Makes the same node for both places, side by side. */
const both = (name: string, y: number, make: () => Node): Node => {
  const made = [-BESIDE, BESIDE].map((x) => Object.assign(make(), { x }));
  return node(name, { at: [0, y] }, ...made);
};
const line = (): Node => paperText('text_line', '', { size: [290, 30], fontSize: 23 });

const base = (): Node =>
  node(
    'node_base',
    { with: part(layer_artifactbase) },
    node(
      'node_active',
      {},
      sprite('', 'icon/spark-spirit@jade', { at: [0, -240], size: [130, 130] }),
      paperText('', 204089, { at: [0, -340], size: [600, 36], fontSize: 26 }),
      largeGoldButton('btn_copy', '前往', { at: [0, -480] }),
    ),
    node(
      'node_worn',
      {},
      paperTitle('', 204056, { at: [0, -110] }),
      both('node_main', -156, line),
      paperTitle('', 204057, { at: [0, -204] }),
      both('node_minor', -308, () => column('', { spacingY: 6 }, line(), line(), line(), line())),
      paperTitle('', 204060, { at: [0, -410] }),
      sprite(
        'node_suit',
        'ui/disc/4',
        { at: [-230, -474], size: [84, 84] },
        sprite('img_suit', '', { at: [0, 2], size: [60, 60] }),
      ),
      paperText('text_suit', '', { at: [0, -454], size: [380, 38], family: 'title', fontSize: 30 }),
      paperText('text_effect', '', { at: [0, -494], size: [380, 32], fontSize: 23 }),
      paperText('', '战魂在自动战斗中生效，触摸上方战魂可更换与强化', { at: [0, -574], size: [620, 30], fontSize: 21 }),
    ),
  );

const list = (name: string, options: Partial<pxlistview>): Node =>
  scroll(name, { ...options, as: pxlistview, at: [0, -386], size: [640, 460] });

const souls = (): Node =>
  node(
    'node_list',
    { with: part(layer_artifactlist) },
    list('lv_suit', { cell: suit }),
    list('lv_souls', { cell: soulCell, columns: 5 }),
    smallJadeButton('btn_back', 128034, { at: [-246, -116], width: 116 }),
    paperText('text_type', '', { at: [-84, -104], size: [180, 40], family: 'title', fontSize: 32 }),
    paperText('text_num', '', { at: [-84, -136], size: [180, 26], fontSize: 20 }),
    choiceButton('choice_attribute', { at: [168, -116] }),
  );

export default () =>
  node(
    'layer_artifact',
    { with: part(layer_artifact) },
    node('node_stage', {}, place(1), place(2), nested('node_pair', pair, { at: [0, 492], scale: 0.8 })),
    base(),
    souls(),
  );
