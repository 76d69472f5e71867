import { type BattleMode, battleMode } from '#battle/entry/battlemode';
import type { GatherStart } from '#battle/entry/gatherstart';
import { ownHero, planBattle, worldCode } from '#battle/entry/planbattle';
import { idlemap } from '#battle/onhook/idlemap';
import { gatherskillpool, type Offer } from '#battle/picks/gatherskillpool';
import { faceOf } from '#battle/picks/skillface';
import { levelText } from '#battle/picks/skillrow';
import { type BattleEnd, endOf, outcomeOf } from '#battle/result/battleend';
import { heroOf } from '#battle/team/mates';
import type { TeamLink } from '#battle/team/teamsyncsystem';
import type { BattlePlan, gathercontrol, Player } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB, GATHER_BATTLE_MODEL } from '#battle/world/gatherdefine';
import { BATTLE_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { onRoleEnd } from '#data/records/roleend';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { gameTime } from '#engine/time/scheduler';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { Refusal } from '#net/link/insist';
import type { MainLineRecord, MatchSetting, SyncMessage } from '#net/link/protocol';
import type { Drop } from '#ui/goods/goods';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';
import { showAtRest } from '#ui/views/showatrest';

const tips = tipsmanager.instance;

/** Seconds between a new battle level and its choice, and between a victory and its result. */
const RISE = 0.45;
const FEAST = 2.4;
/** Everybody may invite the player. */
const OPEN: MatchSetting = { nonFriend: 1 };

/** Starts battles, ends them, and keeps the server's record of the main line. */
export class gathermanager {
  static readonly instance = new gathermanager();

  /** The battle that runs, until its view closes. */
  battle: gathercontrol | null = null;
  /** How the last one ended. */
  #end: BattleEnd | undefined;
  /** Fewer effects: the player's setting, kept across battles. */
  isCutModel = false;
  /** Messages of teammates' clients, for the battle that begins or runs. */
  #heard: TeamLink['heard'] = [];
  /** Number of the newest start: an older one that is still loading is dropped. */
  #newest = 0;
  #record: Partial<MainLineRecord> = {};
  #match = { setting: OPEN };

  constructor() {
    onRoleEnd(() => {
      this.#newest++;
      this.#end = undefined;
      this.setServerData({});
      this.upMatchSetting({ setting: OPEN });
    });
    eventmanager.getInstance().on('CLAIM_REFUSED', this.#refused, this);
  }

  // --- the battle

  /** The servers have begun a battle. If the player is in another one by now, he stays there. */
  hearStart(start: GatherStart): void {
    const begin = () => void this.onGatherStart(start);
    const view = scenemanager.instance.getCurViewData()?.sysData.sysID;
    if (this.isFighting() || view === SYS_VIEW_ENUM.BATTLE) {
      if (stayAway(start)) idlemap.team?.stayBehind();
    } else if (view === SYS_VIEW_ENUM.LOAD) showAtRest(begin);
    else begin();
  }

  /**
   * Loads a battle and opens its view, which begins it. The button that led here stays locked until then, so that
   * nobody pays twice.
   */
  onGatherStart(start: GatherStart): Promise<void> {
    return this.#enter(start).finally(requests.wait());
  }

  async #enter(start: GatherStart): Promise<void> {
    const request = ++this.#newest;
    this.#heard = [];
    idlemap.team?.setBattleTeamData(start);
    const loading = battleOf(start, this.#heard);
    // Their room was for this battle alone; while it loads, the player may join another one.
    if (start.players) idlemap.team?.clear();
    eventmanager.getInstance().emit(UI_EVT.SHOW_TOPMASK, true);
    const battle = await loading;
    if (request !== this.#newest) return;
    eventmanager.getInstance().emit(UI_EVT.SHOW_TOPMASK, false);
    if (!battle) {
      stayAway(start);
      eventmanager.getInstance().emit(BATTLE_MSG.BATTLE_MSG_Leave_ROOM);
      tips.flyMsg('战斗加载失败，请稍后再试');
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
      return;
    }
    this.battle = battle;
    battle.player = this.#playerOf(battle, start.mapCfg?.isPreview);
    audiomanager.instance.playBattleMusic(battle.plan.mapCfg.music);
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.GatherView);
  }

  /** Receives a message of a teammate's client. */
  hearMate(client: number, message: unknown): void {
    this.#heard.push({ client, message });
  }

  /** Answers the battle's questions to its player, by popups. */
  #playerOf(battle: gathercontrol, isPreview = false): Player {
    const { plan, isTeam } = battle;
    const { mode } = plan;
    /** Calls `open` after `delay` seconds, unless the battle has ended or the player has left it. */
    const ask = (open: () => void, delay = 0) =>
      gameTime.after(delay, () => this.#isOn(battle) && !battle.state.result && open());
    /** Shows what the hero has learnt without the player's choice. A battle that can pause waits until it was seen. */
    const tell = (offers: readonly Offer[], done: () => void) => {
      if (isTeam) {
        for (const offer of offers) tips.flyMsg(`习得 ${faceOf(offer).name} ${levelText(offer)}`);
        done();
      } else ask(() => tips.showTip('prefab/gather/tips/skillup', { offers, done }));
    };
    return {
      pick(offers, done) {
        const choice = { offers, done: (learnt?: Offer) => (learnt ? tell([learnt], done) : done()) };
        ask(() => {
          // At the bottom: other open popups stay above it.
          if (isTeam) tips.showTip('prefab/gather/tips/skillselected_team', choice, undefined, 0);
          else tips.showTip('prefab/gather/tips/skillselected', choice);
        }, RISE);
      },
      wheel(turn, done) {
        const told = (learnt: readonly Offer[]) => tell(learnt, done);
        if (isTeam) told(turn.granted.map((place) => turn.cells[place]));
        else ask(() => tips.showTip('prefab/gather/tips/skillwheel', { turn, done: told }));
      },
      revive(done) {
        if (mode.isPractice) done(true);
        else ask(() => tips.showTip('prefab/gather/tips/revivetip', done));
      },
      over: (result) => {
        // The player left while the battle was loading: there is nothing to settle.
        if (!battle.factory) {
          Server.SceneGather.callQuit();
          scenemanager.instance.changeViewBySysID(mode.home ?? SYS_VIEW_ENUM.ONHOOK);
          return;
        }
        report(battle, result);
        const end = endOf(battle);
        this.#end = end;
        mode.settle(outcomeOf(battle), battle.factory);
        const usual = isTeam ? 'prefab/gather/tips/gameover_team' : 'prefab/gather/tips/gameover';
        const show = () =>
          isPreview ? scenemanager.instance.returnToRecordPreview() : this.#show(mode.result ?? usual, end);
        gameTime.after(end.isWon ? FEAST : 0, () => this.#isOn(battle) && show());
      },
    };
  }

  #isOn(battle: gathercontrol): boolean {
    const view = scenemanager.instance.getCurViewData()?.sysData.sysID;
    return battle === this.battle && view === SYS_VIEW_ENUM.GatherView;
  }

  /** Whether a battle is on the screen that hasn't ended. */
  isFighting(): boolean {
    return !!this.battle && this.#isOn(this.battle) && !this.battle.state.result;
  }

  #show(result: NonNullable<BattleMode['result']>, end: BattleEnd): void {
    tips.showTip(result, end, (root: Node) =>
      root.getComponent(basetip)!.setHideCallFunc(() => {
        this.#end = undefined;
      }),
    );
  }

  /** A battle's rewards have arrived. If its result is no longer open, they get a popup of their own. */
  settled(dropData: readonly Drop[]): void {
    if (this.#end && !this.#end.rewards) this.#end.rewards = dropData;
    else if (dropData.length) showAtRest(() => tips.showGetRewardTip(dropData));
    eventmanager.getInstance().emit(NET_EVT.GATHER_GAMEOVER);
  }

  /** The servers refused to settle the last battle; that may arrive before its result opens. */
  #refused(refusal: Refusal): void {
    if (!this.#end || this.#end.rewards) return;
    this.#end.refusal = refusal;
    eventmanager.getInstance().emit(NET_EVT.GATHER_GAMEOVER);
  }

  /** The servers have sold another life, or refused it. */
  revived({ isSuccess }: { isSuccess: number }): void {
    eventmanager.getInstance().emit(UI_EVT.GATHER_ROLE_REVIVE, isSuccess === 1);
  }

  // --- the main line

  setServerData(record: Partial<MainLineRecord>): void {
    this.#record = record;
  }
  updataServerData(changes: Partial<MainLineRecord>): void {
    Object.assign(this.#record, changes);
  }
  getServerData(): Partial<MainLineRecord> {
    return this.#record;
  }

  upMatchSetting(record: { setting: MatchSetting }): void {
    this.#match = record;
  }
  getMatchSetting(): { setting: MatchSetting } {
    return this.#match;
  }

  /** Whether team battles cost no stamina and bring only chivalry. */
  getIsOnlyGetChivalrous(): boolean {
    return this.#record.setting?.ks === 1;
  }

  /** Whether a reward waits for the chivalry points earned. */
  getXiaYiIsRed(): boolean {
    const { ks = 0, ksr = [] } = this.#record;
    return ks > 0 && clientdb.instance.rows('knightreward').some((row) => row.knightNum <= ks && !ksr.includes(row.ID));
  }
}

/** Quits a battle that a teammate has begun. False: it is the player's own, which waits for him. */
function stayAway({ recruiter = 0 }: GatherStart): boolean {
  const isOthers = !!recruiter && recruiter !== playerdata.instance.getRoleID();
  if (isOthers) Server.SceneGather.callQuit();
  return isOthers;
}

/** The teammates' heroes, and the connection to their clients. */
function teamOf({ players }: GatherStart, heard: TeamLink['heard']): Pick<BattlePlan, 'heroes' | 'team'> {
  const own = playerdata.instance.getRoleID();
  const roster = (players && idlemap.team?.roleInfoList) ?? [];
  const heroes = roster.filter(({ roleId }) => roleId !== own).map(heroOf);
  const tell = (message: SyncMessage) => void Server.SceneGather.callPlayerSync(message);
  return { heroes, team: heroes.length ? { heard, tell } : undefined };
}

/** Null: nobody has added its mode, there is no such place, or it can't be loaded. */
async function battleOf(start: GatherStart, heard: TeamLink['heard']): Promise<gathercontrol | null> {
  try {
    const mode = battleMode(start.battleType);
    if (!mode) throw new Error('nobody has added this mode');
    // Read first: while the battle loads, another room may form.
    const team = teamOf(start, heard);
    // The battle's code is the larger half of the client: it is loaded only when it is needed.
    const [{ gathercontrol }, plan] = await Promise.all([
      worldCode(),
      planBattle(mode, start, ownHero(), start.skillPool ?? new gatherskillpool(mode)),
    ]);
    return new gathercontrol({ ...plan, ...team, heroes: [...plan.heroes, ...team.heroes] });
  } catch (error) {
    console.warn(`battle ${start.battleType}, place ${start.mapId}:`, error);
    return null;
  }
}

/** Tells the server how the battle went; there is no answer. */
function report({ plan, state, isTeam }: gathercontrol, result: G_BATTLE_RESULT_TAB): void {
  const { mode, mapCfg } = plan;
  if (mode.isPractice) return;
  const isWon = result === G_BATTLE_RESULT_TAB.Win ? 1 : 0;
  const model = isTeam ? GATHER_BATTLE_MODEL.team : GATHER_BATTLE_MODEL.solo;
  const seconds = Math.floor(state.battleTime);
  Server.Report.battleGatherFinished(mode.type, model, mapCfg.ID ?? 0, state.battleLevel, seconds, isWon);
}
