import { clientdb } from '#data/tables/clientdb';
import type { Setting } from '#data/tables/rows';
import { setting } from '#data/tables/setting';
import { ladder } from '#data/tools/ladder';
import { engine } from '#engine/engine';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import { tween } from '#engine/time/tween';
import type { ScrollView } from '#engine/touch/scrollview';
import { features } from '#main/features';
import { fanfare } from '#main/levelup/fanfare';
import { openedBetween } from '#main/levelup/openedways';
import { createWayCell } from '#main/levelup/waycell';
import { playerdata } from '#main/player/playerdata';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { Goods } from '#ui/goods/goods';
import { burst } from '#ui/growth/burst';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/leveluptip': leveluptip;
  }
}

/** Limits of growth: the player's level times a value of the settings. */
const CAPS: readonly { title: string; key: Setting; system: number }[] = [
  { title: '装备强化上限', key: 'equip_Lev_PlayerLv', system: SYS_VIEW_ENUM.EQUIP_LEVELUP_CONTENT },
  { title: '坐骑强化上限', key: 'mounts_lv_limit', system: SYS_VIEW_ENUM.MOUNTS_MAIN_VIEW },
  { title: '羽翼强化上限', key: 'wing_lv_limit', system: SYS_VIEW_ENUM.WING_MAIN_VIEW },
];
const STEP = 0.1;
/** Track of short gestures, and seconds until the hero raises his weapon. */
const [GESTURE, CHEER] = [1, 0.3];
const ICON_STEP = 106;
const ICONS = 6;
/** Height of a line of new features, with the gap below it. */
const LINE = 132;

/** Shows what the new levels bring: higher limits, new features, rewards. */
export class leveluptip extends fanfare {
  img_bg!: Sprite;
  node_petals!: Node;
  node_hero!: Node;
  node_title!: Node;
  node_level!: Node;
  node_obtainway!: Node;
  node_base!: Node;
  node_item!: Node;
  node_continue!: Node;
  text_lv!: Label;
  sv_item!: ScrollView;
  sv_ways!: ScrollView;

  override onLoad(): void {
    super.onLoad();
    // Below the open popups, so that it is shown after them.
    this.node.siblingIndex = 0;
  }

  override present(): void {
    const player = playerdata.instance;
    const before = player.getBeforeLevel();
    const now = player.getLevel();
    if (before >= now) {
      this.hide();
      return;
    }
    player.updateBeforeLevel();
    audiomanager.instance.playEffect(AudioConfig.TEAM_UP_SOUND);
    const hero = this.node_hero.getComponent(rolemodel)!;
    hero.showPlayer();
    this.once(() => hero.setAnimation(GESTURE, 'cheer', false), CHEER);
    this.text_lv.text = `等级达到${now}`;
    this.#showCaps(before, now);
    const ways = openedBetween(before, now);
    for (const way of ways) this.node_base.add(createWayCell(way));
    this.node_obtainway.active = ways.length > 0;
    this.#showRewards(rewardsBetween(before, now));
    this.#fitWays();
    this.#reveal();
  }

  override hideOver(): void {
    features.offerGifts();
  }

  #showCaps(before: number, now: number): void {
    const open = CAPS.filter(({ system }) => systemmanager.instance.isOpenSys(system));
    this.node_level.children.forEach((row, i) => {
      const cap = open[i];
      row.active = !!cap;
      if (!cap) return;
      const factor = setting(cap.key) || 1;
      const texts = { text_title: cap.title, text_last: before * factor, text_cur: now * factor };
      for (const [name, text] of Object.entries(texts)) row.find(name)!.getComponent(TextBase)!.text = text;
    });
  }

  #showRewards(rewards: readonly Goods[]): void {
    this.node_item.active = rewards.length > 0;
    const list = this.sv_item.node;
    const content = list.find('view/content')!;
    const width = ICON_STEP * (Math.min(rewards.length, ICONS) - 1) + 100;
    for (const node of [list, list.find('view')!]) node.width = width;
    content.x = -width / 2;
    rewards.forEach(({ id, count = 1 }, i) => {
      const icon = content.add(itemIcon());
      icon.getComponent(c_icon)!.setItemId(id);
      icon.getComponent(c_icon)!.setCount(count);
      icon.scale = 0;
      tween(icon)
        .delay(4 * STEP + 0.05 * i)
        .to(0.2, { scale: 1 }, { ease: 'backOut' })
        .start();
    });
    content.getComponent(Layout)!.apply();
    if (rewards.length > ICONS) this.once(() => this.sv_item.scrollToRight(0.1 * rewards.length), 4 * STEP + 0.5);
  }

  /** The list of new features scrolls if the popup would be too long for the screen. */
  #fitWays(): void {
    const [list, panel] = [this.sv_ways.node, this.img_bg.node];
    this.node_base.getComponent(Layout)!.apply();
    list.height = this.node_base.height;
    panel.getComponent(Layout)!.apply();
    const room = list.height + panel.y - panel.height - engine.free.bottom;
    // The last line is cut in half, to show that there are more.
    if (room < list.height) list.height = (Math.floor(room / LINE - 0.5) + 0.5) * LINE;
  }

  /** Opens the background, then shows one part after the other. */
  #reveal(): void {
    new lateeffect(this.node_petals, 'eft_ui_02').show(true);
    burst(this.node_petals, 620);
    this.node_title.scale = 1.8;
    tween(this.node_title).to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
    this.img_bg.node.getComponent(Layout)!.apply();
    this.img_bg.node.scaleX = 0;
    tween(this.img_bg.node).delay(STEP).to(STEP, { scaleX: 1 }).start();
    for (const [i, part] of [this.node_level, this.node_obtainway, this.node_item, this.node_continue].entries()) {
      tween(part)
        .delay(STEP * (i + 2))
        .to(STEP, { opacity: 255 })
        .start();
    }
  }
}

/** Rewards of all levels passed, the same goods added up. */
function rewardsBetween(before: number, now: number): Goods[] {
  const counts = new Map<number, number>();
  for (const row of ladder(clientdb.instance.getData('exp'), before + 1, now)) {
    const pairs = [
      [row.awardItem1, row.awardItemNum1],
      [row.awardItem2, row.awardItemNum2],
      [row.awardItem3, row.awardItemNum3],
      [row.awardItem4, row.awardItemNum4],
    ];
    for (const [id, count] of pairs) if (id > 0 && count > 0) counts.set(id, (counts.get(id) ?? 0) + count);
  }
  return [...counts].map(([id, count]) => ({ id, count }));
}
