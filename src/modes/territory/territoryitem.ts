import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { houseOf, pictures } from '#modes/territory/pictures';
import { type Building, isReady, territorymanager } from '#modes/territory/territorymanager';
import { colour, smallJadeButton } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { timeBar, type timebar } from '#ui/rewards/timebar';

const SIZE = [216, 230] as const;
/** A puff of smoke: where it begins, how far it rises (px), and in how many seconds. */
const SMOKE = { from: 96, way: 84, seconds: 2.4 };

/** A place of the island: what stands there, and how far its work is. */
export class territoryitem extends basecomponent {
  img_glow!: Sprite;
  img_ground!: Sprite;
  img_hand!: Sprite;
  img_smoke!: Sprite;
  btn_reap!: Button;
  icon_reap!: c_icon;
  node_bottom!: Node;
  icon_work!: c_icon;
  time_work!: timebar;
  node_lock!: Node;
  text_lock!: Label;
  btn_speed!: Button;
  #isOffered = false;

  override onLoad(): void {
    super.onLoad();
    for (const icon of [this.icon_reap, this.icon_work]) icon.setNoClicking();
    tween(this.btn_reap.node)
      .by(1, { y: 14 }, { ease: 'sineInOut' })
      .by(1, { y: -14 }, { ease: 'sineInOut' })
      .forever()
      .start();
    tween(this.img_smoke.node)
      .to(0, { y: SMOKE.from, scale: 0.4, opacity: 210 })
      .to(SMOKE.seconds, { y: SMOKE.from + SMOKE.way, scale: 1, opacity: 0 })
      .forever()
      .start();
  }

  /** `over` is called when its work is done. */
  show(building: Building, over: () => void): void {
    const { id, level, row, product } = building;
    const state = !level ? 'locked' : isReady(building) ? 'ready' : 'open';
    this.img_ground.picture = pictures[state];
    this.img_hand.picture = houseOf(id);
    this.img_hand.grey = !level;
    this.img_glow.node.active = this.btn_reap.node.active = state === 'ready';
    this.node_bottom.active = this.img_smoke.node.active = state === 'open';
    // The button shows by itself if it is free. Otherwise a tap on the building shows it, or hides it again.
    const isOffered = state === 'open' && territorymanager.instance.speedUps.left() > 0;
    if (isOffered !== this.#isOffered || state !== 'open') this.btn_speed.node.active = isOffered;
    this.#isOffered = isOffered;
    this.node_lock.active = !level;
    if (state === 'ready') this.icon_reap.setItemId(product);
    if (state === 'open') {
      this.icon_work.setItemId(product);
      this.time_work.show({ endsAt: building.endsAt, seconds: row.costTime }, over);
    }
    const isReached = row.lockLv <= playerdata.instance.getLevel();
    this.text_lock.text = isReached ? '可解锁' : text(200012, row.lockLv) + text(203638);
    this.text_lock.color = isReached ? colour.straw : colour.cream;
  }

  /** Moves the building when it is harvested. */
  squash(): void {
    tween(this.img_hand.node)
      .to(0.1, { scaleY: 0.82, scaleX: 1.1 }, { ease: 'quadOut' })
      .to(0.3, { scaleY: 1, scaleX: 1 }, { ease: 'backOut' })
      .start();
  }
}

/** A bubble above the roof. */
const ripe = () =>
  button(
    'btn_reap',
    { at: [0, 164], size: [120, 130] },
    sprite('', 'effect/rays', { size: [190, 190], color: colour.straw, opacity: 220 }),
    itemIcon('icon_reap', { scale: 0.8 }),
    sprite(
      '',
      'ui/tag/7',
      { at: [0, -50], size: [92, 36] },
      label('', 204234, { at: [0, 1], fontSize: 23, bold: true, color: colour.onGold }),
    ),
  );

export const territoryItem = (place: Place): Node =>
  button(
    'item',
    { ...place, size: SIZE, zoom: 1.04, with: part(territoryitem) },
    sprite('img_glow', 'effect/glow', { at: [0, 40], size: [300, 280], color: 0xfff0a0, opacity: 210 }),
    sprite('img_ground', pictures.open, { at: [0, -6] }),
    sprite('img_smoke', pictures.puff, { at: [26, SMOKE.from] }),
    sprite('img_hand', '', { at: [0, -23], anchor: [0.5, 0] }),
    ripe(),
    node(
      'node_bottom',
      { at: [0, -50] },
      itemIcon('icon_work', { at: [-74, 0], scale: 0.42 }),
      timeBar('time_work', { at: [20, 4], width: 146 }),
    ),
    node(
      'node_lock',
      { at: [0, -44] },
      sprite('', 'hud/plate', { size: [166, 40] }),
      sprite('', 'ui/mark/lock', { at: [-60, 1], size: [28, 28] }),
      label('text_lock', '', { at: [14, 0], fontSize: 23, bold: true }),
    ),
    smallJadeButton('btn_speed', '加速', { at: [0, 148], width: 124, active: false }),
  );
