import { ownHero, planBattle } from '#battle/mainline/planbattle';
import { gatherskillpool, type Offer } from '#battle/picks/gatherskillpool';
import { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB, GATHER_BATTLE_MODEL, GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { gameTime } from '#engine/time/scheduler';
import { Server } from '#net/link/csdefmanager';
import type { GatherRecord, MainLineRecord, MatchSetting } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** What the server tells about a battle that begins. */
export interface GatherStart extends GatherRecord {
  battleType: GATHER_BATTLE_TYPE;
  /** Takes the stage's place in a test. */
  mapCfg?: TestMap;
}

/** A battle to try something: what the hero brings is told, nothing else is learnt. */
export interface TestMap {
  mapFile: string;
  level: number;
  time: number;
  /** Rows of `skill`, and buffs as `id+level`. */
  skillIDList: readonly number[];
  buffList: readonly string[];
  /** Only to be looked at: it ends without a result, where it was chosen. */
  isPreview?: boolean;
}

/** How a battle ended. */
export interface GatherResult {
  battleType: GATHER_BATTLE_TYPE;
  battleResult: G_BATTLE_RESULT_TAB;
  mapid: number;
  /** How much of the map's time was played, in ten-thousandths. */
  pro: number;
  /** 1: it was won. */
  bossDead: number;
  killCount: number;
}

const tips = tipsmanager.instance;

/** Seconds of a breath between a battle level and its choice, and of the feast over a fallen boss. */
const RISE = 0.45;
const FEAST = 2.4;

/** The way into the real-time battle, and what the main line keeps for it. */
export class gathermanager {
  static readonly instance = new gathermanager();

  /** The battle that runs, until its view closes. */
  battle: gathercontrol | null = null;
  /** Fewer effects: the player's wish, kept across battles. */
  isCutModel = false;
  /** Number of the newest start; one that loads longer than a newer one is dropped. */
  #newest = 0;
  #record: Partial<MainLineRecord> = {};
  #match: { setting: MatchSetting } = { setting: {} };

  constructor() {
    onRoleEnd(() => {
      this.#newest++;
      this.setServerData({});
      this.upMatchSetting({ setting: {} });
    });
  }

  // --- the battle

  /** Loads what a battle is made of and opens its view, which begins it. */
  async onGatherStart(start: GatherStart): Promise<void> {
    const request = ++this.#newest;
    const plan = await planBattle(start, ownHero(), new gatherskillpool(start.battleType)).catch((error) => {
      console.warn(`battle ${start.mapId}: ${error?.message}`);
      return null;
    });
    if (request !== this.#newest) return;
    if (!plan) {
      tips.flyMsg('战斗加载失败，请稍后再试');
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
      return;
    }
    const battle = new gathercontrol(plan);
    this.battle = battle;
    /** After so many seconds, unless the player has left the battle. */
    const ask = (open: () => void, delay = 0) => gameTime.after(delay, () => this.#isOn(battle) && open());
    /** What the hero has learnt without the player's choice; the battle rests until it was seen. */
    const tell = (offers: readonly Offer[], done: () => void) =>
      ask(() => tips.showTip('prefab/gather/tips/skillup', { offers, done }));
    battle.player = {
      pick(offers, done) {
        const chosen = (learnt?: Offer) => (learnt ? tell([learnt], done) : done());
        ask(() => tips.showTip('prefab/gather/tips/skillselected', { offers, done: chosen }), RISE);
      },
      wheel(turn, done) {
        const told = (learnt: readonly Offer[]) => tell(learnt, done);
        ask(() => tips.showTip('prefab/gather/tips/skillwheel', { turn, done: told }));
      },
      revive(done) {
        if (plan.battleType === GATHER_BATTLE_TYPE.测试) done(true);
        else ask(() => tips.showTip('prefab/gather/tips/revivetip', done));
      },
      over: (result) => {
        report(battle, result);
        const end = () =>
          start.mapCfg?.isPreview ? scenemanager.instance.returnToRecordPreview() : this.#over(battle, result);
        ask(end, result === G_BATTLE_RESULT_TAB.Win ? FEAST : 0);
      },
    };
    const volume = setting('battleSound_background') || 100;
    audiomanager.instance.playBgMusic(null, `audio/scene/${plan.mapCfg.music || 'zhandou'}`, volume / 100);
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.GatherView);
  }

  #isOn(battle: gathercontrol): boolean {
    const view = scenemanager.instance.getCurViewData()?.sysData.sysID;
    return battle === this.battle && view === SYS_VIEW_ENUM.GatherView;
  }

  #over({ state, roleID, plan }: gathercontrol, battleResult: G_BATTLE_RESULT_TAB): void {
    const { ID = 0, time } = plan.mapCfg;
    tips.showTip('prefab/gather/tips/gameover', {
      battleType: plan.battleType,
      battleResult,
      mapid: ID,
      pro: Math.ceil((state.battleTime / time) * 10000),
      bossDead: battleResult === G_BATTLE_RESULT_TAB.Win ? 1 : 0,
      killCount: state.kills.get(roleID) ?? 0,
    });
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

  /** Whether team battles cost no stamina and bring chivalry alone. */
  getIsOnlyGetChivalrous(): boolean {
    return this.#record.setting?.ks === 1;
  }

  /** Whether a reward waits for the chivalry points earned. */
  getXiaYiIsRed(): boolean {
    const { ks = 0, ksr = [] } = this.#record;
    return ks > 0 && clientdb.instance.rows('knightreward').some((row) => row.knightNum <= ks && !ksr.includes(row.ID));
  }
}

/** Tells the server how the battle went; nothing answers. */
function report({ plan, state }: gathercontrol, result: G_BATTLE_RESULT_TAB): void {
  const { battleType, mapCfg } = plan;
  if (battleType === GATHER_BATTLE_TYPE.测试) return;
  const isWon = result === G_BATTLE_RESULT_TAB.Win ? 1 : 0;
  const { solo } = GATHER_BATTLE_MODEL;
  const seconds = Math.floor(state.battleTime);
  Server.Report.battleGatherFinished(battleType, solo, mapCfg.ID ?? 0, state.battleLevel, seconds, isWon);
}
