import { pictures as storeys } from '#activity/blessing/pictures';
import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import { stationsOf } from '#modes/formation/fight/teams';
import { foeGroup, type foegroup } from '#modes/formation/foegroup';
import { pictures } from '#modes/tower/pictures';
import type { Floor } from '#modes/tower/towermanager';
import { colour, nightText, stamp } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';

/** From one floor to the next, px. */
export const PITCH = 292;
const WIDTH = 462;
const HEIGHT = 315;
/** The ground on which the hero and the foes stand. */
const GROUND = -112;
/** `won`: the hero is there. `next`: its foes, in the light. `later`: its foes, in the dark. `prize`: a chest only. */
export type RoomState = 'won' | 'next' | 'later' | 'prize';

/** What a floor gives, its special reward first. */
export const rewardsOf = (floor: Floor): Goods[] => [
  ...goodsIn(floor, 'specialReward#', 'specialNum#'),
  ...goodsIn(floor, 'reward#', 'num#'),
];

/** A floor of a tower, and who is there. */
export class towerroom extends basecomponent {
  img_light!: Sprite;
  foes_room!: foegroup;
  node_hero!: Node;
  img_dusk!: Sprite;
  img_stamp!: Sprite;
  btn_box!: Button;
  img_chest!: Sprite;
  btn_prize!: Button;
  icon_box!: c_icon;
  text_floor!: Label;
  text_power!: Label;
  text_none!: Label;

  /** Without a floor: the ground before the first one, or the sky above the last. */
  show(floor: Floor | undefined, state: RoomState): void {
    const isWon = state === 'won';
    const isPrize = state === 'prize';
    this.node.active = !isPrize || !!floor;
    this.text_floor.text = floor ? text(203659, floor.floor) : '';
    this.text_none.text = floor || isWon ? '' : text(203731);
    this.img_light.node.active = state !== 'later';
    this.img_dusk.node.active = state === 'later';
    this.img_stamp.node.active = isWon && !!floor;
    this.node_hero.active = isWon;
    if (isWon) this.node_hero.getComponent(rolemodel)!.showPlayer();
    this.btn_prize.node.active = isPrize && !!floor;
    this.btn_box.node.active = !isWon && !isPrize && !!floor;
    this.text_power.node.active = !!floor && state === 'next';
    void this.foes_room.show(floor && !isWon && !isPrize ? stationsOf(floor, 'monster#') : [], this.text_power);
    if (!floor || isWon) return;
    const goods = rewardsOf(floor);
    for (const one of [this.btn_box, this.btn_prize]) {
      this.onPress(one, () => tipsmanager.instance.showRewardPreviewTip(text(203733), goods));
    }
    if (!isPrize) this.#showBox(floor, goods);
  }

  #showBox(floor: Floor, goods: readonly Goods[]): void {
    const isSpecial = floor.specialReward1 > 0;
    this.img_chest.node.active = isSpecial;
    this.icon_box.active = !isSpecial;
    this.icon_box.setItemId(goods[0].id);
    this.icon_box.setCount(goods[0].count ?? 0);
    this.icon_box.setNoClicking();
  }
}

export const towerRoom = (name: string, y: number): Node =>
  nested(
    name,
    () =>
      node(
        'room',
        { with: part(towerroom) },
        sprite('', storeys.floor, { size: [WIDTH, HEIGHT] }),
        sprite('img_light', 'effect/glow', { at: [0, -14], size: [440, 300], color: 0xffb04a, opacity: 150 }),
        foeGroup('foes_room', { at: [0, GROUND] }),
        hero('node_hero', { at: [-50, GROUND], scale: 0.44 }),
        sprite('img_dusk', 'ui/mask/white', { at: [0, -20], size: [406, 212], color: 0x0b1522, opacity: 120 }),
        stamp('img_stamp', '已通关', { at: [120, -24], scale: 0.86 }),
        nightText('text_power', '', { at: [186, 80], anchor: [1, 0.5], fontSize: 23, bold: true }),
        button(
          'btn_box',
          { at: [154, -8], size: [92, 92] },
          sprite('', 'effect/rays', { size: [130, 130], color: colour.straw, opacity: 150 }),
          itemIcon('icon_box', { scale: 0.7 }),
          sprite('img_chest', pictures.chest, { size: [92, 74] }),
        ),
        button(
          'btn_prize',
          { at: [0, -30], size: [240, 190] },
          sprite('', 'effect/rays', { size: [400, 400], color: colour.straw, opacity: 190 }),
          sprite('', 'effect/glow', { size: [380, 280], color: 0xffb04a, opacity: 200 }),
          sprite('', pictures.chest, { size: [222, 179] }),
        ),
        label('text_floor', '', { at: [0, 120], fontSize: 25, bold: true, color: colour.straw }),
        label('text_none', '', { at: [0, -16], fontSize: 30, bold: true, color: colour.cream }),
      ),
    { at: [84, y] },
  );
