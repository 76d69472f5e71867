import { unpaidText } from '#battle/result/unpaid';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { dayOf } from '#data/tools/calendar';
import { loadCode } from '#engine/bundle';
import type { Node } from '#engine/node';
import { wallTime } from '#engine/time/scheduler';
import { petmanager } from '#heroes/hero/petmanager';
import type { AttributesByID } from '#heroes/power/attributes';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { battlerecords } from '#modes/formation/battlerecords';
import type { Find } from '#modes/formation/fight/fighters';
import {
  type Answer,
  type BattleType,
  type Check,
  type EnemyData,
  type FormationBattle,
  type FormationStart,
  formationMode,
} from '#modes/formation/formationmode';
import { ownHero } from '#modes/formation/ownhero';
import { defeatOf, platesOf, resultOf } from '#modes/formation/result/ends';
import { Server } from '#net/link/csdefmanager';
import type { Refusal } from '#net/link/insist';
import { AssetType, resmanager } from '#startup/resmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';
import { showAtRest } from '#ui/views/showatrest';

const tips = tipsmanager.instance;
const scenes = scenemanager.instance;

/**
 * Seconds to wait for the servers' answers: the team's attributes, and a battle's result. By then a lost link has been
 * noticed, and the answer would have come over a new one.
 */
const PATIENCE = { attributes: 5, result: 15 };

export const find: Find = (table, id) => (clientdb.instance.getData(table) as Record<number, never>)[id];

/** The way into a formation battle and out of it; the modes say what is special about theirs. */
export class battlemanager extends battlerecords {
  static readonly instance = new battlemanager();

  /** The battle that is being prepared. */
  #start: FormationStart | undefined;
  #battle: FormationBattle | undefined;
  /** The answer that is being waited for. */
  #awaited: keyof typeof PATIENCE | undefined;
  #stopWaiting = () => {};

  constructor() {
    super();
    onRoleEnd(() => {
      this.#answered();
      this.#start = this.#battle = undefined;
      this.clearRecords();
    });
    const bus = eventmanager.getInstance();
    // The player has been told the reason already.
    bus.on(NET_EVT.ERROR_CODE, () => this.#awaited === 'attributes' && this.#fail(), this);
    bus.on('CLAIM_REFUSED', this.#unpaid, this);
  }

  // --- the way in

  /** Begins a battle of a mode; returns false while another one is requested or running. */
  battleStart<Type extends BattleType>(battleType: Type, enemyData: EnemyData[Type]): boolean {
    if (this.#start) {
      tips.flyMsg('正在请求战斗');
      return false;
    }
    if (this.#battle) {
      tips.refuse(text(203734));
      return false;
    }
    const mode = formationMode(battleType);
    if (!mode) throw new Error(`nobody has added the formation battle ${battleType}`);
    this.clearRecords(battleType);
    this.#start = { mode, enemy: enemyData as EnemyData[BattleType] };
    this.#await('attributes', () => this.#fail('请求战斗超时'));
    // The servers calculate with the attributes that they were sent last.
    features.markPower();
    Server.Pet.queryTeamAttr(battleType, {});
    return true;
  }

  /** The servers' answer: the heroes' attributes by their rows in `pet`, and the seed under 0. */
  setTeamAttr(attributes: Readonly<Record<number, AttributesByID>>): void {
    const start = this.#start;
    // The battle was given up meanwhile.
    if (!start || this.#awaited !== 'attributes') return;
    this.#answered();
    this.#run(start, attributes).catch((error) => {
      console.warn(`formation battle ${start.mode.type}:`, error);
      if (start === this.#start) this.#fail('请求战斗失败');
    });
  }

  #fail(reason?: string): void {
    const { mode, enemy } = this.#start!;
    this.#start = undefined;
    this.#answered();
    if (reason) tips.flyMsg(reason);
    // If the last battle's view is still open, the player leaves it.
    if (isInBattle()) scenes.changeViewBySysID(...mode.home(enemy));
  }

  #await(answer: keyof typeof PATIENCE, giveUp: () => void): void {
    this.#awaited = answer;
    this.#stopWaiting();
    this.#stopWaiting = wallTime.after(PATIENCE[answer], giveUp);
  }
  #answered(): void {
    this.#awaited = undefined;
    this.#stopWaiting();
  }

  async #run(start: FormationStart, attributes: Readonly<Record<number, AttributesByID>>): Promise<void> {
    const { mode, enemy } = start;
    const { type } = mode;
    const hero = ownHero(attributes[petmanager.instance.getOnePosPet()!.getBase().ID]);
    const ourFightList = mode.ours?.(hero, enemy) ?? [[hero]];
    const [{ fight }, enemyFightList] = await Promise.all([
      loadCode(() => import('#modes/formation/fight/fight')),
      mode.foes(enemy),
      // A battle without a view would never end, and no other one could begin.
      viewFetched(),
    ]);
    if (start !== this.#start) return;
    if (!enemyFightList.flat().length) throw new Error('nobody stands there');
    const seed = (attributes[0]?.[1] ?? ownSeed(type)) + (mode.stage?.(enemy) ?? 0);
    const fought = fight(find, type, seed, ourFightList, enemyFightList);
    this.#start = undefined;
    this.#battle = {
      ...start,
      battleType: type,
      background: backgroundOf(start),
      ourFightList,
      enemyFightList,
      fought,
    };
    scenes.changeViewBySysID(SYS_VIEW_ENUM.BATTLE);
    mode.entered?.(this.#battle);
  }

  // --- the battle that runs

  getBattleType(): number | undefined {
    return this.#battle?.battleType;
  }

  getBattleConfig(): FormationBattle | undefined {
    return this.#battle;
  }

  /** The player leaves the battle: the next one can begin, or is being prepared already. */
  leave(): void {
    this.#battle = undefined;
    if (!this.#start) this.#answered();
  }

  // --- the way out

  /** The view has shown how it ended. */
  onWin(battle: FormationBattle): void {
    if (battle !== this.#battle) return;
    this.#await('result', () => this.#unpaid());
    battle.mode.won(battle.enemy, this.#check(battle), battle.fought);
  }

  onFail(battle: FormationBattle): void {
    const { mode, enemy } = battle;
    if (battle !== this.#battle) return;
    if (!mode.lost) {
      tips.showTip('prefab/battle/failtip', defeatOf(battle), this.#leaving(battle));
      return;
    }
    this.#await('result', () => this.#unpaid());
    mode.lost(enemy, this.#check(battle), battle.fought);
  }

  #check({ battleType, ourFightList }: FormationBattle): Check {
    const power = petmanager.instance.getTeamFightPoint();
    const attributes = ourFightList.flat().map(({ teamPos, attr }) => [teamPos, attr]);
    return [power, this.getCheckList(battleType), Object.fromEntries(attributes)];
  }

  /** The servers' answer to the report of a battle: their result counts, even if the player has seen another one. */
  battleResultCbk(battleType: number, answer: Answer): void {
    const battle = this.#battle;
    if (battle?.battleType !== battleType) {
      // The player has left this battle already.
      if (answer.dropData?.length) showAtRest(() => tips.showGetRewardTip(answer.dropData));
      return;
    }
    this.#answered();
    const isWon = answer.battleResult === 1;
    const path = battle.mode.result?.(isWon);
    const battleResult = isWon ? G_BATTLE_RESULT_TAB.Win : G_BATTLE_RESULT_TAB.Failed;
    const plates = platesOf(battle);
    if (path) tips.showTip(path, { ...answer, battleType, battleResult, plates }, this.#leaving(battle));
    else {
      const next = isWon ? battle.mode.next?.(battle.enemy) : undefined;
      const start = () => this.exitBattleScene(battleType, { continue: true });
      const end = { ...resultOf(battle, isWon, answer.dropData), next: next && { words: next.words, start } };
      tips.showTip('prefab/gather/tips/gameover', end, this.#leaving(battle));
    }
  }

  /** The servers haven't sent the result: the player goes home without it. */
  #unpaid(refusal?: Refusal): void {
    if (this.#awaited !== 'result') return;
    tips.flyMsg(unpaidText(refusal));
    this.exitBattleScene(this.#battle!.battleType);
  }

  /** Closing the last popup leaves the battle. */
  #leaving(battle: FormationBattle): (root: Node) => void {
    return (root) => root.getComponent(basetip)!.setHideCallFunc(() => this.exitBattleScene(battle.battleType));
  }

  /** Home from a battle, or on to the next one of its mode. */
  exitBattleScene(battleType: number, params: { continue?: boolean } = {}): void {
    const battle = this.#battle;
    if (battle?.battleType !== battleType) return;
    this.leave();
    if (!isInBattle()) return;
    const next = params.continue && battle.mode.next?.(battle.enemy);
    if (next) this.battleStart(battle.mode.type, next.enemy);
    else scenes.changeViewBySysID(...battle.mode.home(battle.enemy));
  }
}

const viewFetched = () =>
  new Promise<void>((done, fail) =>
    resmanager.instance.preloadResource(AssetType.Prefab, 'prefab/battle/battleview', (error) =>
      error ? fail(error) : done(),
    ),
  );

const isInBattle = () => scenes.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.BATTLE;

/** The seed, if the servers send none. */
function ownSeed(battleType: number): number {
  return (playerdata.instance.getRoleID() + 1000 * battleType + dayOf(ask.serverTime())) % 233_280;
}

function backgroundOf({ mode, enemy }: FormationStart): Row<'background'> {
  const rows = clientdb.instance.getData('background')!;
  const id = mode.background?.(enemy) ?? 4001 + Math.floor(9 * Math.random());
  return rows[id] ?? rows[4001];
}
