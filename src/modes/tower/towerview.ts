import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { CAMPS } from '#heroes/hero/camps';
import { petmanager } from '#heroes/hero/petmanager';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { type Floor, TRIALS, towermanager } from '#modes/tower/towermanager';
import { PITCH, type RoomState, rewardsOf, towerroom } from '#modes/tower/towerroom';
import type { towerstring } from '#modes/tower/towerstring';
import { Server } from '#net/link/csdefmanager';
import type { RoleDetail, TowerRanking } from '#net/link/protocol';
import { CHIVALRY_SHOP } from '#shop/goods/shopmanager';
import { openShop } from '#shop/shops/openshop';
import { colour } from '#ui/blocks';
import { c_faceicon } from '#ui/icons/c_faceicon';
import { showRedPoint } from '#ui/nodes/redpoint';
import { powerText } from '#ui/people/powertext';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { hasTry } from '#ui/tries/tries';
import type { triesleft } from '#ui/tries/triesleft';
import type { basetopview } from '#ui/views/basetopview';
import { baseview } from '#ui/views/baseview';

/** The first tower is for everybody; each camp has one more. */
export const towerName = (type: number): string => (type === 1 ? '试炼之塔' : `${text(CAMPS[type - 2])}塔`);
/** Height of a screen that shows four floors. */
const TALL = 1440;
/** Where the number of floors left today stands: beside the sweeps, or beside the opening days (x). */
const BESIDE = { sweeps: -28, days: 200 };
/** Seconds in which the tower sinks by a floor. */
const SINK = 0.5;

const towers = towermanager.instance;
const tips = tipsmanager.instance;

/** One tower: the floor where the hero stands, who waits above, and what there is to win. */
export class towerview extends baseview {
  top_bar!: basetopview;
  node_floors!: Node;
  node_finish!: Node;
  btn_challenge!: Button;
  string_prizes!: towerstring;
  btn_rank!: Button;
  btn_shop!: Button;
  text_foot!: Label;
  goods_foot!: goodsshelf;
  btn_sweeps!: Button;
  tries_sweeps!: triesleft;
  tries_floors!: triesleft;
  btn_info!: Button;
  btn_formation!: Button;
  text_teamPower!: Label;
  node_maxRank!: Node;
  node_maxFace!: Node;
  text_maxName!: Label;
  text_maxFloor!: Label;
  override covers = true;
  #type = TRIALS;
  /** The hero's floor, as it was drawn last. */
  #drawn = '';
  /** The player has asked for the whole ranking. */
  #isClickRank = false;

  override onLoad(): void {
    super.onLoad();
    this.node_maxRank.active = this.node_finish.active = false;
    this.addEvt(NET_EVT.TOWER_GET_RANK, this.#showFirst);
    this.addEvt(NET_EVT.TOWER_LASTFORMATION, this.#showWitnesses);
    this.onPress(this.btn_challenge, this.#challenge);
    this.onPress(this.btn_sweeps, this.#sweep);
    const sysID = SYS_VIEW_ENUM.TOWER;
    this.onPress(this.btn_info, () => {
      tips.showSetTeamInfoTip(towers.getFormationDB(this.#type), { campType: this.#type }, sysID);
    });
    this.onPress(this.btn_formation, () => {
      tips.showFormationTip({ sysID, formationDB: towers.getFormationDB(this.#type), campType: this.#type });
    });
    this.onPress(this.btn_rank, () => {
      this.#isClickRank = true;
      Server.Tower.getRank(this.#type);
    });
    this.onPress(this.btn_shop, () => openShop(CHIVALRY_SHOP));
  }

  override start(): void {
    features.offerGifts();
  }

  override receive({ type = TRIALS }: { type?: number }): void {
    this.#type = type;
    this.top_bar.setHelpCfg(SYS_VIEW_ENUM.TOWER, { title: towerName(type), hideHelp: true });
    this.node_maxRank.active = false;
    this.renew();
  }

  override renew(): void {
    this.redraw();
    Server.Tower.getRank(this.#type);
  }

  override redraw(): void {
    const type = this.#type;
    const { floor, sweeps } = towers.getTowerDB(type);
    this.string_prizes.show(type);
    const isTrials = type === TRIALS;
    for (const one of [this.btn_rank, this.btn_sweeps, this.tries_sweeps]) one.node.active = isTrials;
    this.tries_floors.node.x = isTrials ? BESIDE.sweeps : BESIDE.days;
    this.tries_floors.show(towers.floorsToday(type));
    for (const one of [this.btn_info, this.btn_formation, this.text_teamPower]) one.node.active = !isTrials;
    const isOpen = towers.isOpenToday(type);
    this.btn_challenge.node.getComponent(Sprite)!.grey = !isOpen || !towers.floorsToday(type).left();
    this.text_foot.color = isOpen ? colour.straw : colour.loss;
    if (isTrials) this.#showSweeps(floor, sweeps);
    else {
      const next = towers.nextFloor(type) ?? towers.floorAt(type, floor)!;
      this.text_foot.text = clientdb.instance.getData('towertype')![type].openDesc;
      this.goods_foot.show(rewardsOf(next));
      const power = petmanager.instance.getTeamFightPoint();
      this.text_teamPower.text = powerText(power);
    }
    const drawn = `${type} ${floor}`;
    if (drawn === this.#drawn) return;
    this.#drawn = drawn;
    this.#showFloors(floor);
  }

  #showSweeps(floor: number, sweeps: number): void {
    const row = towers.floorAt(TRIALS, floor) ?? towers.nextFloor(TRIALS)!;
    this.text_foot.text = `${text(117038)}${text(203659, row.floor)}`;
    this.goods_foot.show(goodsIn(row, 'cleanReward#', 'cleanNum#'));
    this.tries_sweeps.show(towers.sweeps);
    this.btn_sweeps.interactable = floor > 0;
    this.btn_sweeps.node.getComponent(Sprite)!.grey = !floor;
    showRedPoint(this.btn_sweeps.node, [108, 34], floor > 0 && sweeps > 0);
  }

  // --- the floors

  #showFloors(floor: number): void {
    const type = this.#type;
    const at = (number: number) => towers.floorAt(type, number);
    const rooms: [floor: Floor | undefined, state: RoomState][] = [
      [at(floor - 1), 'later'],
      [at(floor), 'won'],
      [at(floor + 1), 'next'],
      [at(floor + 2), 'later'],
      // Short phones have no room for it.
      [engine.free.height < TALL ? undefined : towers.prizeAbove(type, floor + 2), 'prize'],
    ];
    rooms.forEach(([row, state], i) => {
      const room = this.node_floors.find(`node_tower_${i}`)!.getComponent(towerroom)!;
      room.show(row, state);
      // The button covers the name of the hero's floor.
      room.text_floor.node.active = state !== 'won' || !at(floor + 1);
    });
    this.node_finish.active = false;
    this.btn_challenge.node.active = false;
    this.node_floors.y = PITCH;
    tween(this.node_floors)
      .to(SINK, { y: 0 }, { ease: 'sineInOut' })
      .call(() => {
        // It has sunk out of sight.
        this.node_floors.find('node_tower_0')!.active = false;
        this.btn_challenge.node.active = !!towers.nextFloor(type);
      })
      .start();
    if (towers.nextFloor(type)) Server.Tower.lastFormationList(type, floor + 1);
  }

  #showWitnesses(climbers: readonly Partial<RoleDetail>[]): void {
    this.node_finish.active = climbers.length > 0;
    [1, 2, 3].forEach((number, i) => {
      const place = this.node_finish.find(`node_user_${number}`)!;
      const climber = climbers[i];
      place.active = !!climber?.baseInfo;
      if (!climber?.baseInfo) return;
      const { face, roleID, name, power, frame } = climber.baseInfo;
      const icon = place.find('face')!.getComponent(c_faceicon)!;
      icon.setData(Number(face), false, roleID, undefined, frame);
      icon.setRoleDB(climber);
      place.find('text_userName')!.getComponent(Label)!.text = name;
      place.find('text_userPower')!.getComponent(Label)!.text = commontool.instance.intToString(power);
    });
  }

  #showFirst(ranking: TowerRanking): void {
    const [roleID] = ranking.rank;
    const first = ranking.hots[roleID];
    this.node_maxRank.active = !!first && roleID !== playerdata.instance.getRoleID();
    if (first) {
      this.node_maxFace.getComponent(c_faceicon)!.setData(first.face, false, roleID, undefined, first.frame);
      this.text_maxName.text = first.name;
      this.text_maxFloor.text = text(203659, first.floor);
    }
    if (this.#isClickRank) tips.showTowerRankTip(this.#type, ranking);
    this.#isClickRank = false;
  }

  // --- what the player does

  #challenge(): void {
    const type = this.#type;
    const next = towers.nextFloor(type);
    if (!next) return;
    if (!towers.isOpenToday(type)) tips.refuse(clientdb.instance.getData('towertype')![type].openDesc);
    else if (hasTry(towers.floorsToday(type))) {
      battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleTower, next);
    }
  }

  #sweep(): void {
    if (hasTry(towers.sweeps)) Server.Tower.sweeps(TRIALS, towers.getTowerDB(TRIALS).floor);
  }
}
