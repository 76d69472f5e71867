import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import { Server } from '#net/link/csdefmanager';
import type { GuildMember } from '#net/link/protocol';
import { GUILD_SHOP } from '#shop/goods/shopmanager';
import { openShop } from '#shop/shops/openshop';
import { showGiftBoxes } from '#social/guild/giftboxes';
import { BUILDING, guildmanager } from '#social/guild/guildmanager';
import { getGuildSymbolRes } from '#social/guild/pictures';
import type { progressboxes } from '#ui/boxes/progressboxes';
import { showRedPoint } from '#ui/nodes/redpoint';
import { playerOf } from '#ui/people/player';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const guild = guildmanager.instance;
const tips = tipsmanager.instance;
const { GUILD_APPLY, GUILD_COPY } = SYS_VIEW_ENUM;

const showGifts = () => tips.showTip('prefab/guild/guilddonatetip');

const DOORS: Record<BUILDING, () => void> = {
  [BUILDING.HALL]: () => tips.showTip('prefab/guild/guildinfotip'),
  [BUILDING.RANKS]: () => tips.showTip('prefab/guild/guildranktip'),
  [BUILDING.GIFTS]: showGifts,
  [BUILDING.SHOP]: () => openShop(GUILD_SHOP),
  [BUILDING.BOSS]: () => scenemanager.instance.changeViewBySysID(GUILD_COPY),
};
const BUILDINGS = [BUILDING.HALL, BUILDING.RANKS, BUILDING.GIFTS, BUILDING.SHOP, BUILDING.BOSS] as const;

/** The height below which a screen has room for few members only, and their number. */
const [LOW, FEW] = [1400, 4];

/** The guild's court: its people, its buildings, and the day's gifts at its foot. */
export class guildmainview extends baseview {
  text_name!: Label;
  node_build_1!: Node;
  node_build_2!: Node;
  node_build_3!: Node;
  node_build_4!: Node;
  node_build_5!: Node;
  node_members!: Node;
  img_symbol!: Sprite;
  text_level!: Label;
  text_count!: Label;
  node_gifts!: Node;
  btn_gifts!: Button;
  text_charge!: Label;
  boxes_charge!: progressboxes;
  override covers = true;
  #isLeft = false;

  override onLoad(): void {
    super.onLoad();
    for (const building of BUILDINGS) this.onPress(this[`node_build_${building}`], DOORS[building]);
    this.node_build_5.active = systemmanager.instance.isThere(GUILD_COPY);
    this.onPress(this.btn_gifts, showGifts);
    this.addEvt(NET_EVT.ALLIANCE_MEMBERS, this.#gather);
    this.addEvt('Alliance.onSetMemberDB', this.#ask);
    this.redrawSoon();
    this.#ask();
  }

  #ask(): void {
    if (!guild.hasGuild()) return;
    Server.Alliance.info();
    Server.Alliance.members();
    Server.Alliance.chargeInfo();
  }

  override redraw(): void {
    if (!guild.hasGuild()) {
      this.#leave();
      return;
    }
    const { alliance_name = '', level, member_num, symbol } = guild.getBaseInfo();
    this.text_name.text = alliance_name;
    this.text_level.text = text(103048) + level;
    this.text_count.text = `${text(203929)}:${member_num}/${guild.getMaxMemberNum()}`;
    this.img_symbol.picture = getGuildSymbolRes(symbol);
    for (const building of BUILDINGS) {
      const { isRed, isAward } = guild.isBuildRedOrAward(building);
      showRedPoint(this[`node_build_${building}`], [74, 12], isRed || isAward);
    }
    const { chargeList } = guild.getChargeInfo();
    this.node_gifts.active = !!chargeList;
    if (!chargeList) return;
    this.text_charge.text = text(116051, Object.keys(chargeList).length, guild.getMaxMemberNum());
    showGiftBoxes(this.boxes_charge, showGifts);
  }

  /** The members who were online last stand in the court. */
  #gather({ data }: { data: readonly GuildMember[] }): void {
    const places = this.node_members.children;
    const room = engine.free.height < LOW ? FEW : places.length;
    const members = [...data].sort((a, b) => b.heartbeat - a.heartbeat || b.rank - a.rank);
    for (const [i, place] of places.entries()) {
      const member = i < room ? members[i] : undefined;
      place.active = !!member;
      if (!member) continue;
      const { sex, weapon, fashion } = playerOf(member);
      place.getComponent(rolemodel)!.setData(ON_FOOT, sex, weapon, fashion);
    }
  }

  /** A player who has lost his guild is led back to the list of guilds. */
  #leave(): void {
    if (this.#isLeft) return;
    this.#isLeft = true;
    const bus = eventmanager.getInstance();
    const heard = bus.on(
      UI_EVT.CHANGE_VIEW,
      () => {
        bus.off(heard);
        scenemanager.instance.changeViewBySysID(GUILD_APPLY);
      },
      guild,
    );
    scenemanager.instance.returnToRecordPreview();
  }
}
