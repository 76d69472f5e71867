import { commondefine } from '#data/commondefine';
import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { nested, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { faqimainview, LIST, SKY } from '#growth/instruments/plans/faqimainview';
import { planChoice } from '#growth/instruments/plans/faqiselnode';
import { pictures } from '#growth/instruments/plans/pictures';
import { planRing } from '#growth/instruments/plans/planring';
import { colour, helpButton, iconButton, nightText, smallGoldButton, wholeScreen } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import tablist from '#ui/views/c_uitablist.prefab';

const { ZHU, BEI } = commondefine.FAQI_TYPE;

/** The middle of both rings. */
const MIDDLE = [0, 275] as const;

/** In the middle of the plan: the cards that the instruments add to the choice at each new level in a battle. */
const choice = (): Node =>
  node(
    '',
    { at: MIDDLE },
    sprite('', 'pick/passive', { at: [-34, 21], size: [46, 84], angle: 14 }),
    sprite('', 'pick/active', { at: [34, 21], size: [46, 84], angle: -14 }),
    sprite('', 'pick/last', { at: [0, 25], size: [46, 84] }),
    nightText('', '战斗升级', { at: [0, -33], fontSize: 21, bold: true }),
    nightText('', '三选一', { at: [0, -59], fontSize: 21, bold: true, color: colour.straw }),
  );

/** Names a kind of instrument, and tells how many of its slots are in use. */
const kind = (mark: string, title: number, name: string, y: number): Node =>
  sprite(
    '',
    'ui/pill/dark',
    { at: [248, y], size: [140, 36] },
    sprite('', mark, { at: [-50, 0], size: [25, 25] }),
    nightText('', title, { at: [-12, 0], fontSize: 20, bold: true, color: colour.straw }),
    nightText(name, '', { at: [36, 0], fontSize: 20, bold: true, color: colour.straw }),
  );

const door = (name: string, picture: string, text: string, at: readonly [number, number], size: number): Node =>
  iconButton(
    name,
    picture,
    { at, size: [size, size] },
    nightText('', text, { at: [0, -12 - size / 2], fontSize: 22, bold: true }),
  );

/** Darkens the whole screen; above it the slots of one kind show in their usual places. */
const mask = (): Node =>
  node(
    'node_mask',
    { active: false },
    sprite('btn_mask', 'ui/mask/dim', {
      size: [1, 1],
      with: [part(Button, { zoom: 1 }), wholeScreen()],
    }),
    planRing('ring_second', BEI, { at: MIDDLE }),
    planRing('ring_main', ZHU, { at: MIDDLE }),
    nightText('', '选择要替换\n的法器', { at: MIDDLE, fontSize: 27, lineHeight: 38, bold: true, color: colour.straw }),
  );

const plan = (): Node =>
  node(
    'node_plan',
    {},
    sprite('', pictures.rings, { at: [0, MIDDLE[1] - 100] }),
    choice(),
    planRing('node_faqi_2', BEI, { at: MIDDLE }),
    planRing('node_faqi_1', ZHU, { at: MIDDLE }),
    planChoice('plan_main', { at: [-232, 458] }),
    nightText('', '战斗中的技能\n来自阵上法器', {
      at: [288, 458],
      anchor: [1, 0.5],
      fontSize: 20,
      lineHeight: 26,
      align: 'right',
    }),
    helpButton([322, 458], 52),
    door('btn_map', 'plate/open-book@3', '图鉴', [-292, 379], 84),
    door('btn_get', 'plate/open-treasure-chest@7', '抽取', [282, 359], 108),
    door('btn_exchange', 'plate/orb-direction@4', '兑换', [-292, 6], 72),
    kind('ui/disc/3', 433024, 'txt_main', 10),
    kind('ui/plate/4', 433025, 'txt_second', -30),
    mask(),
  );

const list = (): Node =>
  node(
    'node_sheet',
    {},
    sprite('', 'ui/panel/large', { at: [0, -116], anchor: [0.5, 1], size: [728, 1200] }),
    nested('tabs_kinds', tablist, { at: [-136, -96] }),
    smallGoldButton('btn_lvup', '批量升级', { at: [262, -92], width: 176 }),
    scroll('lv_scroll', { as: pxlistview, at: [0, -134], anchor: [0.5, 1], size: [720, LIST] }),
  );

export default () =>
  node(
    'faqimainview',
    { with: part(faqimainview) },
    sprite('img_sky', 'ui/scene/splash', { at: [0, SKY], size: [1190, 1984], color: 0x5b7686 }),
    list(),
    plan(),
  );
