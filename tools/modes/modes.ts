import { openFor } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { evenTimes } from '#modes/formation/fight/odds';
import type { Role } from '#server/base/role';
import { rows } from '#server/base/tables';
import { support } from '#server/battles/formations';
import Arena from '#server/modules/Arena';
import ArtifactCopy from '#server/modules/ArtifactCopy';
import BreakBattle from '#server/modules/BreakBattle';
import ConditionMap from '#server/modules/ConditionMap';
import DailyCopy from '#server/modules/DailyCopy';
import Expedition from '#server/modules/Expedition';
import GuildFight from '#server/modules/GuildFight';
import LimitBattle from '#server/modules/LimitBattle';
import OnlineBattle from '#server/modules/OnlineBattle';
import Tower from '#server/modules/Tower';
import ZhenFaCopy from '#server/modules/ZhenFaCopy';
import { strength } from '#server/player/strength';
import type { Fighter } from './fighter';

const Type = G_BATTLE_TYPE_TAB;

interface Mode {
  /** Plays all that today allows. */
  play(fighter: Fighter): void;
  /** How far he is. */
  reached(role: Role): number;
  /** What players who come every day are meant to reach, by day. */
  plan?: Readonly<Record<number, number>>;
}

const floorOf = (role: Role, type: number) => Tower.load.onSetTowerDB(role)[type].floor;

/** Floor after floor as long as he wins. */
function climb(fighter: Fighter, type: number): void {
  const { role } = fighter;
  const next = () => Tower.requests.challenge(role, floorOf(role, type) + 1, type);
  while (fighter.fight(Type.BattleTower, next)) {}
  const prizes = rows('towerchallenge').filter((row) => row.towerType === type && row.specialReward1);
  for (const { floor } of prizes.filter((row) => row.floor <= floorOf(role, type))) {
    if (!Tower.load.onSetTowerDB(role)[type].reward.includes(floor)) {
      fighter.take(() => Tower.requests.reward(role, type, floor));
    }
  }
}

const roadOf = (role: Role) => ConditionMap.load.onSetConditionMapDB(role);
/** Chapters whose stages are all won. */
const chaptersOf = (role: Role) => {
  const won = new Set(roadOf(role).progressListDB.map((one) => 1000 * one.chapter_id + one.progress_id));
  return rows('conditionmap').filter(({ ID }) =>
    rows('conditionmapdata').every((stage) => stage.mapNum !== ID || won.has(stage.ID)),
  ).length;
};

/** The weakest of several that he can meet, by their ids. */
const weakest = (others: readonly { roleID: number; power: number }[]) =>
  [...others].sort((a, b) => a.power - b.power)[0]?.roleID;

const highestOf = (levels: readonly number[]) => Math.max(0, ...levels);
const isOpen = (role: Role, weekday: readonly number[]) => openFor(weekday, role.world.now()) > 0;

/** Every way to play whose battles fight by themselves. */
export const modes: Readonly<Record<string, Mode>> = {
  tower: {
    play(fighter) {
      const { role } = fighter;
      climb(fighter, 1);
      while (fighter.take(() => Tower.requests.sweeps(role, 1, floorOf(role, 1)))) {}
    },
    reached: (role) => floorOf(role, 1),
    plan: { 3: 10, 7: 36, 14: 58, 30: 90, 60: 131, 90: 163, 120: 192, 180: 200 },
  },

  'side towers': {
    play(fighter) {
      for (const type of [2, 3, 4]) climb(fighter, type);
    },
    reached: (role) => (floorOf(role, 2) + floorOf(role, 3) + floorOf(role, 4)) / 3,
    plan: { 7: 6, 14: 15, 30: 36, 60: 62, 90: 77, 120: 91, 180: 100 },
  },

  'trial road': {
    play(fighter) {
      const { role } = fighter;
      const stages = rows('conditionmapdata');
      const starsAt = (id: number) =>
        roadOf(role).progressListDB.find((one) => 1000 * one.chapter_id + one.progress_id === id)?.star ?? 0;
      const fight = ({ mapNum, sceneNum }: (typeof stages)[number]) =>
        fighter.fight(Type.BattleTrialRoad, () => ConditionMap.requests.challenge(role, mapNum, sceneNum));
      let newest = stages.find(({ ID }) => !starsAt(ID));
      while (newest && fight(newest)) newest = stages.find(({ ID }) => !starsAt(ID));
      // Stars that he was too weak for some levels ago.
      const level = role.record.level;
      const easy = stages.filter(
        (one) => starsAt(one.ID) % 3 && 22 + 3.3 * one.mapNum + 0.3 * one.sceneNum < level - 3,
      );
      for (const stage of easy) fight(stage);
      for (const { ID } of rows('conditionmap')) {
        while (fighter.take(() => ConditionMap.requests.takeAward(role, ID))) {}
      }
      const swept = chaptersOf(role);
      for (let i = 0; swept && i < 2; i++) fighter.take(() => ConditionMap.requests.sweeps(role, swept));
    },
    reached: chaptersOf,
    plan: { 7: 2, 14: 5, 30: 10, 60: 15, 90: 19, 120: 22, 180: 26 },
  },

  'daily copies': {
    play(fighter) {
      const { role } = fighter;
      for (const { id: copy } of rows('dailymap')) {
        const open = rows('dailymapdata').filter((row) => row.groupId === copy && row.needLevel <= role.record.level);
        const passed = DailyCopy.load.onSetDailyCopyDB(role).record[copy];
        const next = open.findLast(({ id }) => !passed.includes(id));
        if (next && fighter.fight(Type.BattleDailyCopy, () => DailyCopy.requests.challenge(role, next.id))) continue;
        const best = open.findLast(({ id }) => passed.includes(id));
        if (best) fighter.take(() => DailyCopy.requests.reward(role, best.id));
      }
    },
    reached: (role) =>
      highestOf(
        Object.values(DailyCopy.load.onSetDailyCopyDB(role).record)
          .flat()
          .map((id) => id % 100),
      ),
  },

  arena: {
    play(fighter) {
      const { role } = fighter;
      fighter.open('竞技场');
      for (let i = 0; i < 5; i++) {
        const { frontN, backN, hots } = Arena.requests.getArenaData(role);
        const beatable = Object.entries(frontN)
          .filter(([id]) => hots[id].power <= evenTimes(support(role)) * strength(role).power)
          .sort(([, a], [, b]) => a.rank - b.rank);
        const id = Number(beatable[0]?.[0] ?? Object.keys(backN)[0]);
        fighter.challenge(Type.BattleArena, id, () => Arena.requests.challenge(role, id));
      }
    },
    reached: (role) => Arena.load.onGetRank(role).rank,
    plan: { 7: 690, 14: 250, 30: 65, 60: 11, 90: 3, 120: 1, 180: 1 },
  },

  'guild boss': {
    play(fighter) {
      const { role } = fighter;
      const left = Object.entries(GuildFight.load.onSetAllianceFightDB(role).challengeNum ?? {});
      const [boss, count] = left.find(([, fights]) => fights > 0) ?? [0, 0];
      for (let i = 0; i < count; i++) {
        fighter.fight(Type.BattleGuildFight, () => GuildFight.requests.challenge(role, Number(boss)));
      }
    },
    reached: (role) => highestOf(Object.keys(GuildFight.load.onSetAllianceFightDB(role).damage ?? {}).map(Number)),
  },

  expedition: {
    play(fighter) {
      const { role } = fighter;
      Expedition.requests.query(role);
      const run = () => Expedition.load.onSetExpeditionDB(role);
      if (run().resetNum) Expedition.requests.reset(role);
      const next = () => Expedition.requests.challenge(role, run().barrierID + 1, 1);
      while (fighter.fight(Type.BattleExpedition, next)) {
        const quality = new Map(rows('expeditionbuff').map((row) => [row.ID, row.effectQuality]));
        const [best] = [...run().choose].sort((a, b) => quality.get(b)! - quality.get(a)!);
        if (best) Expedition.requests.chooseBuff(role, best);
      }
    },
    reached: (role) => Expedition.load.onSetExpeditionDB(role).barrierID,
    plan: { 7: 19.5, 14: 19.5, 30: 19.5, 60: 19.5, 90: 19.5, 120: 19.5, 180: 19.5 },
  },

  'limit battle': {
    play(fighter) {
      const { role } = fighter;
      LimitBattle.requests.query(role);
      while (fighter.fight(Type.BattleLimitBattle, () => LimitBattle.requests.challenge(role))) {}
    },
    reached: (role) => LimitBattle.load.onSetLimitBattleDB(role).limitDB.stage,
  },

  'online battle': {
    play(fighter) {
      const { role } = fighter;
      fighter.open('冠军月赛');
      for (let i = 0; i < 5; i++) {
        const { hots } = OnlineBattle.requests.challengeList(role);
        const id = weakest(Object.entries(hots).map(([one, { power }]) => ({ roleID: Number(one), power })));
        fighter.challenge(Type.BattleOnline, id, () => OnlineBattle.requests.challenge(role, id));
      }
    },
    reached: (role) => OnlineBattle.load.onSetOnlineBattleDB(role).score,
  },

  'break battle': {
    play(fighter) {
      const { role } = fighter;
      fighter.open('破阵争锋');
      for (let i = 0; i < 3; i++) {
        const id = weakest(BreakBattle.requests.query(role).filter(({ score }) => score > 0));
        fighter.challenge(Type.BattleBreak, id, () => BreakBattle.requests.challenge(role, id));
      }
      fighter.take(() => BreakBattle.requests.rewardBox(role));
    },
    reached: (role) => BreakBattle.load.onSetBreakBattleDB(role).score,
  },

  'artifact copy': {
    play(fighter) {
      const { role } = fighter;
      for (const { id } of rows('artifactmap').filter((map) => isOpen(role, map.weekday))) {
        const next = () => {
          const { mapID = 100 * id } = ArtifactCopy.load.onSetArtifactCopyDB(role)[id];
          return ArtifactCopy.requests.challenge(role, id, mapID + 1);
        };
        while (fighter.fight(Type.BattleArtifact, next)) {}
      }
    },
    reached: (role) =>
      highestOf(Object.values(ArtifactCopy.load.onSetArtifactCopyDB(role)).map(({ mapID = 0 }) => mapID % 100)),
    plan: { 60: 2, 90: 6, 120: 8, 180: 13 },
  },

  'formation copy': {
    play(fighter) {
      const { role } = fighter;
      const wonAt = (map: number) => ZhenFaCopy.load.onSetCopyDB(role)[map].stageID;
      for (const { id } of rows('zhenfamap').filter((map) => isOpen(role, map.weekday))) {
        const next = () => ZhenFaCopy.requests.challenge(role, 0, {}, {}, id, wonAt(id) + 1);
        while (fighter.fight(Type.BattleZhenFaCopy, next)) {}
        while (wonAt(id) && fighter.take(() => ZhenFaCopy.requests.sweeps(role, id, wonAt(id)))) {}
      }
    },
    reached: (role) => highestOf(Object.values(ZhenFaCopy.load.onSetCopyDB(role)).map(({ stageID }) => stageID)),
    plan: { 120: 1, 180: 4 },
  },
};
