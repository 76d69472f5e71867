import { mysterytip } from '#activity/merchant/mysterytip';
import { row } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, goldButton, jadeButton, paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';

const HEIGHT = 512;

/** The merchant, who looks over the upper edge of the paper. */
const merchant = () =>
  node(
    '',
    { at: [0, HEIGHT / 2] },
    sprite('img_rays', 'effect/rays', { at: [0, 120], size: [620, 620], color: colour.gold, opacity: 120 }),
    sprite('', 'effect/glow', { at: [0, 120], size: [560, 440], color: colour.gold, opacity: 130 }),
    node('node_merchant', { scale: 0.9 }),
  );

const price = (y: number, size: number, ...marks: ReturnType<typeof node>[]) =>
  sprite(
    '',
    'ui/pill/dark',
    { at: [0, y], size: [size * 6, size * 1.7] },
    row(
      '',
      { size: [0, size * 1.6], spacingX: 6 },
      sprite('img_icon', '', { size: [size * 1.3, size * 1.3] }),
      label('text_cost', '', { fontSize: size, bold: true, color: colour.cream }),
    ),
    ...marks,
  );

const original = () =>
  sprite(
    'node_original',
    'ui/row/light',
    { at: [-156, 0], size: [206, 236] },
    paperText('', '原价', { at: [0, 88], fontSize: 26 }),
    itemIcon('icon_item', { at: [0, 14] }),
    price(-80, 25, sprite('', 'ui/mask/white', { size: [130, 5], angle: 7, color: colour.cinnabar })),
  );

const discount = () =>
  sprite(
    'node_discount',
    'ui/row/chosen',
    { at: [112, 0], size: [286, 276] },
    sprite('', 'effect/rays', { at: [0, 16], size: [260, 260], color: colour.gold, opacity: 150 }),
    paperText('text_2', 128071, { at: [0, 108], fontSize: 28, bold: true }),
    itemIcon('icon_item', { at: [0, 27], scale: 1.15 }),
    price(-102, 32),
    sprite(
      '',
      'ui/tag/6',
      { at: [118, 116], size: [84, 48], angle: -12 },
      label('text_off', '', { fontSize: 30, bold: true, color: colour.cream }),
    ),
  );

export default () => {
  const tip = popup(
    'mysterytip',
    part(mysterytip),
    { height: HEIGHT, title: '稀有材料大减价' },
    node('node_buy', { at: [0, 36] }, original(), discount()),
    jadeButton('btn_skip', 204334, { at: [-128, -176] }),
    goldButton('btn_buy', 112022, { at: [128, -176] }),
  );
  tip.insert(merchant(), 0);
  return tip;
};
