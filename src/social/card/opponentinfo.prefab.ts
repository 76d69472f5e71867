import { commondefine } from '#data/commondefine';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import { nested, node, part, sprite } from '#engine/prefab';
import { slotHolder } from '#growth/instruments/plans/slotholder';
import { hero } from '#main/rolemodel/rolemodel';
import { opponentinfo } from '#social/card/opponentinfo';
import { colour, goldButton, heading, jadeButton, nightText, paperText, paperTitle, sheet } from '#ui/blocks';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';

const { ZHU, BEI } = commondefine.FAQI_TYPE;

const fact = (name: string, icon: string, x: number): Node =>
  sheet(
    '',
    [306, 56],
    { at: [x, -82] },
    sprite('', `icon/item/${icon}@brown`, { at: [-126, 0], size: [38, 38] }),
    paperText(name, '', { at: [-98, 0], anchor: [0, 0.5], size: [240, 34], fontSize: 23 }),
  );

/** The instruments of one kind. */
const slots = (kind: number, y: number): Node =>
  node(
    `node_type_${kind}`,
    { at: [0, y] },
    ...[1, 2, 3, 4, 5, 6].map((slot, i) => slotHolder(kind, slot, 74, { at: [104 * (i - 2.5), 0] })),
  );

const beast = (x: number): Node => node('beast', { at: [x, 66], scale: 0.42 });

export default () => {
  const person = hero('node_hero', { scale: 0.94 });
  const animals = node('node_animals', {}, beast(-164), beast(164));
  for (const one of [person, ...animals.children]) one.scaleX *= -1;
  return popup(
    'opponentinfo',
    part(opponentinfo),
    { size: 'large', height: 1150, title: '道友' },
    sprite('', 'ui/podium/night', { at: [0, 264], size: [638, 540] }),
    button('btn_hero', { at: [0, 116], anchor: [0.5, 0], size: [300, 340] }, person),
    animals,
    node(
      'node_gear',
      {},
      ...Array.from({ length: 8 }, (_, i) =>
        itemIcon('icon', { at: [i % 2 ? 268 : -268, 478 - Math.floor(i / 2) * 100], scale: 0.86 }),
      ),
    ),
    sprite(
      '',
      'ui/title/ribbon',
      { at: [40, 0], size: [500, 92] },
      sprite('img_sex', 'icon/item/male@cream', { at: [-178, 1], size: [40, 40] }),
      heading('text_name', '', { at: [-72, 1], widest: 170, fontSize: 34 }),
      nightText('text_fight', '', { at: [108, 1], size: [166, 36], fontSize: 27, bold: true, color: colour.straw }),
    ),
    nested('node_face', faceicon, { at: [-262, 4], scale: 0.86 }),
    fact('text_guild', 'pagoda', -160),
    fact('text_map', 'mountains', 160),
    paperTitle('', 433031, { at: [0, -140] }),
    sprite('', 'ui/band', { at: [0, -283], size: [636, 238] }),
    slots(ZHU, -236),
    slots(BEI, -342),
    paperText('text_id', '', { at: [0, -422], fontSize: 21, color: 0x8a7350 }),
    // Only one of them is seen: a friend can be shut out, anybody else can be asked.
    goldButton('btn_friend', 111008, { at: [0, -490], width: 320 }),
    jadeButton('btn_black', 410304, { at: [0, -490], width: 320 }),
  );
};
