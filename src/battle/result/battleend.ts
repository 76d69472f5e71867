import type { Outcome } from '#battle/entry/battlemode';
import { MonsterType } from '#battle/map/mapdata';
import type { HeroRecord } from '#battle/role/role';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import { playerdata } from '#main/player/playerdata';
import type { Refusal } from '#net/link/insist';
import type { Drop } from '#ui/goods/goods';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** A short fact under the headline. */
export type Fact = readonly [picture: string, title: string, value: string | number];

/** Who fought beside the player, and how he came through it. */
export interface Mate {
  readonly roleID: number;
  readonly name: string;
  readonly look: NonNullable<HeroRecord['look']>;
  readonly kills: number;
  /** Share of his life that was left. */
  readonly life: number;
}

/** How a battle ended: all that its result shows. */
export interface BattleEnd {
  readonly isWon: boolean;
  readonly title: string;
  readonly facts: readonly [Fact, Fact];
  /** Chapter whose land is seen behind. */
  readonly chapter: number;
  /** Model of the opponent. */
  readonly foe?: string;
  /** Share of life left of a boss who wasn't beaten. */
  readonly foeLife?: number;
  /** How far the player got and his best before, if the mode counts that instead of a victory. */
  readonly score?: { readonly value: number; readonly best: number };
  readonly mates?: readonly Mate[];
  /** The player's level and experience before the servers settled it; missing if that had happened already. */
  readonly had?: { readonly level: number; readonly exp: number };
  /** The own hero's damage by skill. */
  readonly damage: ReadonlyMap<number, number>;
  /** The screen that the player returns to; without it the code that opened the result decides. */
  readonly home?: number;
  /** A button to the next battle instead. */
  readonly next?: { readonly words: string; start(): void };
  /** What this victory has opened, and the obtain way there. */
  readonly opened?: { readonly words: string; readonly way: number };
  /** An advert can double the rewards. */
  readonly canDouble?: boolean;
  /** Missing until the servers have settled it. */
  rewards?: readonly Drop[];
  /** The servers refused to settle it. */
  refusal?: Refusal;
}

export function outcomeOf({ state, roleID, plan }: gathercontrol): Outcome {
  const { ID = 0, time } = plan.mapCfg;
  return {
    isWon: state.result === G_BATTLE_RESULT_TAB.Win,
    mapId: ID,
    seconds: Math.floor(state.battleTime),
    progress: time ? Math.min(Math.ceil((state.battleTime / time) * 10_000), 10_000) : 10_000,
    kills: state.kills.get(roleID) ?? 0,
  };
}

export function endOf(battle: gathercontrol): BattleEnd {
  const { state, plan, mapsystem, rolesystem, enemysystem, enemies, factory } = battle;
  const { isWon, kills } = outcomeOf(battle);
  const { mode, mapCfg } = plan;
  const boss = mapsystem.data.monsterArray.findLast(({ monsterType }) => monsterType === MonsterType.boss);
  const code = clientdb.instance.getData('monster')?.[boss?.id ?? 0]?.code;
  const standing = enemysystem.enemyList.find((monster) => monster.data.isBoss && !monster.isDead());
  return {
    isWon,
    title: mode.title?.(mapCfg) ?? mode.name,
    facts: [
      ['icon/item/sands-of-time@brown', '挑战时间', commontool.instance.formatclock(state.battleTime, 2)!],
      ['icon/item/death-skull@brown', '击杀怪物', kills],
    ],
    chapter: mapCfg.chapter ?? 1,
    foe: enemies[code ?? '']?.model,
    foeLife: standing && standing.attrPart.curHp / standing.attrPart.hp,
    score: factory && mode.score?.(factory),
    mates: rolesystem.roleList.flatMap(({ record, roleID, attrPart }) =>
      record.look
        ? {
            ...{ roleID, name: record.name ?? '', look: record.look, kills: state.kills.get(roleID) ?? 0 },
            life: Math.min(1, attrPart.curHp / attrPart.baseMaxHP),
          }
        : [],
    ),
    had: { level: playerdata.instance.getLevel(), exp: playerdata.instance.getExp() },
    damage: state.statistica,
    home: mode.home ?? SYS_VIEW_ENUM.ONHOOK,
    opened: isWon ? mode.opens?.(mapCfg) : undefined,
    canDouble: true,
    rewards: mode.isPractice ? [] : undefined,
  };
}
