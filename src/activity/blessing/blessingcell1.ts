import { blessingCell2, blessingcell2, type CardOwner, EDGE, MOVES } from '#activity/blessing/blessingcell2';
import { type Floor, PITCH, placeOf } from '#activity/blessing/floors';
import { pictures } from '#activity/blessing/pictures';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import type { Sprite } from '#engine/picture/sprite';
import { instantiate, label, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { colour } from '#ui/blocks';
import { lantern } from '#ui/growth/moongate';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { playOnce } from '#ui/skeletons/playonce';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

export const FLOOR_HEIGHT = 420;
const ROOM = { width: 564, height: 296 } as const;
const DOOR = ROOM.width / 2;
/** Width of the last floor, which has no walls. */
const SUMMIT = 690;
const LARGEST = 1.3;
/** Speed of a card, px a second. */
const SPEED = 400;

/** A floor of the tower: doors, and behind them the cards. */
export class blessingcell1 extends basecomponent {
  img_walls!: Sprite;
  img_gap!: Sprite;
  node_summit!: Node;
  node_eft!: Node;
  node_cards!: Node;
  node_door!: Node;
  node_left!: Node;
  node_right!: Node;
  text_name!: Label;
  floor!: Floor;
  cards: blessingcell2[] = [];
  #owner!: CardOwner;
  #light!: lateeffect;

  override onLoad(): void {
    super.onLoad();
    this.#light = new lateeffect(this.node_eft, 'eft_ui_18');
  }

  setDelegate(owner: CardOwner): void {
    this.#owner = owner;
  }

  setData(floor: Floor): void {
    this.floor = floor;
    const { name, isOpen, isFinalFloor, showItemList } = floor;
    this.text_name.text = name;
    this.node_door.active = !isOpen;
    this.img_walls.node.opacity = isOpen && isFinalFloor ? 0 : 255;
    this.node_summit.active = isOpen && isFinalFloor;
    this.#light.show(this.node_summit.active);
    this.node_cards.destroyChildren();
    this.cards = (isOpen ? showItemList : []).map((card, k) => {
      const { x, y } = placeOf(k, showItemList.length);
      const made = this.node_cards.add(instantiate(blessingCell2)).setPosition(x, y);
      const cell = made.getComponent(blessingcell2)!;
      cell.setDelegate(this.#owner);
      cell.setData(card);
      return cell;
    });
    // A few cards are shown larger; many are made smaller, so that they fit.
    const lines = Math.ceil(showItemList.length / 5);
    const columns = lines > 1 ? 5 : showItemList.length;
    const width = isFinalFloor ? SUMMIT : ROOM.width;
    this.node_cards.scale = Math.min(LARGEST, width / (columns * PITCH.x), ROOM.height / (lines * PITCH.y));
  }

  /** The doors slide apart, and the cards are dealt. */
  openDoorAni(floor: Floor): void {
    this.setData(floor);
    this.node_door.active = true;
    audiomanager.instance.playEffect(AudioConfig.UI_Levelup);
    for (const [half, x] of this.#halves) tween(half).to(0.5, { x }, { ease: 'quadInOut' }).start(MOVES);
    tween(this.node_door)
      .delay(0.5)
      .to(0.2, { opacity: 0 })
      .call(() => this.#shutDoor(false))
      .start(MOVES);
    for (const [k, { node }] of this.cards.entries()) {
      const { scale } = node;
      node.scale = 0;
      tween(node)
        .delay(0.2 + 0.05 * k)
        .to(0.3, { scale }, { ease: 'backOut' })
        .start(MOVES);
    }
    if (!floor.isFinalFloor) return;
    const walls = this.img_walls.node;
    walls.opacity = 255;
    tween(walls)
      .delay(0.1)
      .to(0.2, { opacity: 0 })
      .call(() => playOnce(this.node, 'eft_ui_43'))
      .start(MOVES);
  }

  /** Light shines through the gap of the doors: the player can go to this floor now. */
  beckon(): void {
    const light = this.img_gap.node;
    stopTweens(light);
    tween(light)
      .to(0.5, { scaleX: 2.4, opacity: 255 }, { ease: 'sineInOut' })
      .to(0.5, { scaleX: 1.2, opacity: 170 }, { ease: 'sineInOut' })
      .forever()
      .start();
  }

  closeDoorAni(floor: Floor): void {
    if (!this.floor.isOpen) return;
    this.#shutDoor(true);
    for (const [half, x] of this.#halves) {
      half.x = x;
      tween(half).to(0.5, { x: 0 }, { ease: 'quadInOut' }).start(MOVES);
    }
    tween(this.img_walls.node)
      .to(0.5, { opacity: 255 })
      .call(() => this.setData(floor))
      .start(MOVES);
  }

  get #halves(): [Node, number][] {
    return [
      [this.node_left, -DOOR],
      [this.node_right, DOOR],
    ];
  }

  #shutDoor(isThere: boolean): void {
    Object.assign(this.node_door, { active: isThere, opacity: 255 });
    for (const [half] of this.#halves) half.x = 0;
  }

  /** All cards turn face down, meet in the middle, and whirl back to their places. */
  shuffle(): void {
    const ways = this.cards.map(({ node }) => Math.hypot(node.x, node.y) / SPEED);
    const longest = Math.max(...ways);
    audiomanager.instance.playEffect(AudioConfig.UI_LunPanChouJiang);
    for (const [k, card] of this.cards.entries()) {
      const { x, y } = card.node;
      card.startOrbitAction({ index: k + 1, isFinalFloor: this.floor.isFinalFloor });
      tween(card.node)
        .delay(2 * EDGE + 0.1)
        .to(ways[k], { x: 0, y: 0 }, { ease: 'quadIn' })
        .delay(longest - ways[k] + 0.4)
        .to(ways[k], { x, y }, { ease: 'quadOut' })
        .start(MOVES);
    }
    tween(this.node_cards)
      .delay(2 * EDGE + 0.1 + longest)
      .to(0.4, { angle: 360 }, { ease: 'quadInOut' })
      .call(() => (this.node_cards.angle = 0))
      .start(MOVES);
  }
}

const half = (name: string, side: 1 | -1) =>
  node(name, {}, Object.assign(sprite('', pictures.door, { anchor: [1, 0.5] }), { scaleX: side }));

export const blessingCell1 = (): Node =>
  node(
    'floor',
    { with: part(blessingcell1) },
    sprite(
      'img_walls',
      pictures.floor,
      { at: [0, -8] },
      label('text_name', '', { at: [0, 166], size: [250, 36], fontSize: 26, bold: true, color: colour.straw }),
      lantern(-306, 146, 0.9),
      lantern(306, 146, 0.9),
    ),
    node(
      'node_summit',
      { at: [0, -38], active: false },
      node('node_eft', { scale: 3 }),
      ...[-230, 230, 0].map((x) => sprite('', 'effect/cloud', { at: [x, x ? -96 : -122], size: [390, 143] })),
    ),
    node('node_cards', { at: [0, -38] }),
    node(
      'node_door',
      { at: [0, -38], size: [ROOM.width, ROOM.height], with: part(Clip) },
      half('node_left', 1),
      half('node_right', -1),
      sprite('img_gap', 'effect/glow', { size: [70, 420], color: colour.straw, opacity: 90 }),
    ),
  );
