import type { lifebars } from '#battle/hud/lifebars';
import { leaveTeamFor } from '#battle/onhook/idlemap';
import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { escapeText, RichText } from '#engine/text/richtext';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { faqiselnode } from '#growth/instruments/plans/faqiselnode';
import type { landscape } from '#main/landscape/landscape';
import { playerdata } from '#main/player/playerdata';
import { WORLD_BOSS } from '#modes/worldboss/battletype';
import type { siege } from '#modes/worldboss/siege';
import { bossTitle, WORLDBOSS_STATUS, worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { Server } from '#net/link/csdefmanager';
import type { WorldBossHit } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import type { lateeffect } from '#ui/skeletons/lateeffect';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { hasTry } from '#ui/tries/tries';
import type { triesleft } from '#ui/tries/triesleft';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';

const own = worldbossmanager.instance;
const tips = tipsmanager.instance;

/** The chapter in whose land he lives. */
const PLACE = 4;
/** Heights of the parts at the upper and at the lower edge, px. */
const [ABOVE, BELOW] = [254, 320];
/** The height of the boss at full size, and the least and greatest distance from the foot to the shore, px. */
const TALL = 736;
const SHORE = { least: 60, most: 160 };
/** Height of a line of the log, and how faint the oldest one is. */
const LINE = 42;
const FAINT = 110;

const within = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** The world boss: how much life he has left, who struck him last, and the button for the battle. */
export class worldbossview extends baseview {
  land_place!: landscape;
  node_life!: Node;
  node_log!: Node;
  node_notice!: Node;
  siege_boss!: siege;
  life_boss!: lifebars;
  text_name!: Label;
  text_left!: Label;
  text_notice!: Label;
  img_rays!: Sprite;
  goods_reward!: goodsshelf;
  plan_battle!: faqiselnode;
  tries_fights!: triesleft;
  btn_battle!: Button;
  btn_rank!: Button;
  btn_reward!: Button;
  btn_shop!: Button;
  override covers = true;
  /** Lines of the log that have room. */
  #lines = 0;
  /** Whether the boss could be fought at the last check. */
  #wasOpen: boolean | undefined;
  #glow!: lateeffect;

  override onLoad(): void {
    super.onLoad();
    this.fitScreen(this.#fit);
    this.land_place.show(PLACE);
    tween(this.img_rays.node).by(60, { angle: -360 }).forever().start();
    this.plan_battle.setData(WORLD_BOSS);
    this.siege_boss.struck = (hit) => this.#mark(hit);
    this.#glow = uihelper.instance.eftBtn(this.btn_battle.node);
    this.onPress(this.btn_battle, this.#fight);
    this.onPress(this.btn_rank, () => tips.showWorldBossRankTip());
    this.onPress(this.btn_reward, () => tips.showWorldBossRewardTip());
    this.onPress(this.btn_shop, () => tips.showShopExchangeTip(SYS_VIEW_ENUM.WORLDBOSS));
    this.redrawSoon();
    this.schedule(() => this.#count(), 1);
  }

  override start(): void {
    Server.WorldBoss.query();
    this.#count();
  }

  override redraw(): void {
    const status = own.getWorldBossStatus();
    const isClosed = status === WORLDBOSS_STATUS.CLOSED;
    this.node_notice.active = status !== WORLDBOSS_STATUS.OPEN;
    this.text_notice.text = this.#notice;
    this.siege_boss.show(status === WORLDBOSS_STATUS.OPEN, own.getChallengeLog());
    this.node_life.active = this.btn_battle.active = this.tries_fights.active = !isClosed;
    this.#glow.show(own.isCanChallenge());
    this.text_name.text = bossTitle();
    this.life_boss.show(own.getWorldBossDB().curHp, setting('worldBoss_hp_guan'));
    this.goods_reward.show(
      clientdb.instance
        .getLevelReardListByLv(playerdata.instance.getLevel())
        .map(({ id, num: count }) => ({ id, count })),
    );
    // Against a fallen boss no more fights are sold.
    this.tries_fights.show(status === WORLDBOSS_STATUS.OPEN ? own.tries : { ...own.tries, sale: undefined });
    this.#log(isClosed ? [] : own.getChallengeLog());
  }

  get #notice(): string {
    if (own.getWorldBossStatus() !== WORLDBOSS_STATUS.CLOSED)
      return '当前BOSS已被击杀，活动结束后排行奖励将以邮件形式下发';
    const hours = own.getMapCfgData()?.opentime.replace(/(\d+:\d+):\d+/g, '$1');
    return ask.serverTime() < own.hours[1] ? text(411607, hours) : `明天${hours}开启`;
  }

  /** Asks the servers once when the boss's hours begin, and once when they end. */
  #count(): void {
    const [rises, sinks] = own.hours;
    const now = ask.serverTime();
    const isOpen = rises <= now && now < sinks;
    if (this.#wasOpen !== undefined && isOpen !== this.#wasOpen) Server.WorldBoss.query();
    this.#wasOpen = isOpen;
    this.text_notice.text = this.#notice;
    this.text_left.text = isOpen ? `${text(411610)}${commontool.instance.formatclock(sinks - now, 3)}` : '';
  }

  // --- who struck him

  /** The newest stands lowest. */
  #log(hits: readonly WorldBossHit[]): void {
    const shown = [...hits].reverse().slice(0, this.#lines);
    for (const [i, line] of this.node_log.children.entries()) {
      line.active = i < shown.length;
      if (!line.active) continue;
      const { roleName, damage } = shown[i];
      line.opacity = 255 - ((255 - FAINT) * i) / this.#lines;
      const words = text(411608, escapeText(roleName), commontool.instance.intToString(damage));
      line.find('text_hit')!.getComponent(RichText)!.text = words;
    }
  }

  /** The line of a blow leaps as it is struck. */
  #mark(hit: WorldBossHit): void {
    const place = [...own.getChallengeLog()].reverse().indexOf(hit);
    const line = this.node_log.children[place];
    if (!line?.active) return;
    tween(line).to(0.1, { scale: 1.06 }).to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
  }

  // --- the fight

  #fight(): void {
    if (own.getWorldBossStatus() !== WORLDBOSS_STATUS.OPEN) {
      tips.refuse(text(411615));
      return;
    }
    if (!hasTry(own.tries)) return;
    const otherData = { damage: own.getTotalDamage() };
    leaveTeamFor(WORLD_BOSS, () => tips.showRandomskillstip({ battleType: WORLD_BOSS, otherData }));
  }

  /** The boss is as tall as the screen allows. */
  #fit(): void {
    const { height, bottom } = engine.free;
    const room = height - ABOVE - BELOW;
    const shore = within(0.6 * (room - TALL), SHORE.least, SHORE.most);
    this.land_place.node.y = bottom + BELOW + shore;
    this.siege_boss.node.scale = within((room - shore) / TALL, 0.75, 1.05);
    this.#lines = Math.floor((shore + 30) / LINE);
  }
}
