import { heroAt, levelOf } from '#assets/res/config/balance/expected';
import { blessed, weakening } from '#modes/expedition/blessings';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { calMonsterFight, stationsOf } from '#modes/formation/fight/teams';
import type { ExpeditionLine } from '#net/link/protocol';
import type { Role } from '#server/base/role';
import { anyOf, demand, demandOpen, isOpen, price, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { dearer } from '#server/base/tries';
import { expedition } from '#server/battles/expedition';
import { fought } from '#server/battles/formations';
import type { ServerModule } from '#server/modules/module';
import { strength } from '#server/player/strength';

const STAGES = 20;
/** From this stage on there is a second line: its foes are stronger, and it pays double. */
const FORK = 8;
const DOUBLE = { power: 1.2, times: 2 };
/** Every tenth stage belongs to a boss; the armies of the bosses come last. */
const BOSSES = 10;
/** Chances of the blessings by quality. */
const CHANCES: Record<number, number> = { 3: 70, 4: 25, 5: 5 };
const OFFERED = 3;

const GATE = 'open_lv_expedition';

// --- a run

/** The part of the hero's strength that a stage needs. The first fights are easy, the last ones need all blessings. */
const demanded = (stage: number) => 0.67 + 0.03 * stage;

function lineAt(stage: number, power: number, times = 1): ExpeditionLine {
  const armies = rows('expeditiondata').map(({ ID }) => ID);
  const army = anyOf(stage % BOSSES ? armies.slice(0, -BOSSES) : armies.slice(-BOSSES));
  return { army, level: Math.max(1, Math.round(levelOf(power * demanded(stage)))), state: 1, times };
}

function begin(role: Role): void {
  const power = strength(role).power || heroAt(role.record.level).power;
  const stages = Array.from({ length: STAGES }, (_, i) => i + 1).map((stage) => {
    const lines = [lineAt(stage, power)];
    if (stage >= FORK) {
      const other = lineAt(stage, power * DOUBLE.power, DOUBLE.times);
      lines.push({ ...other, level: Math.max(other.level, lines[0].level + 1) });
    }
    return [stage, Object.fromEntries(lines.map((line, i) => [i + 1, line]))] as const;
  });
  expedition.change(role, {
    ...{ barrierID: 0, barrier: Object.fromEntries(stages), buff: [], choose: [] },
    ...{ resetNum: 0, resetTime: role.world.now(), refreshNum: 0 },
  });
}

/** The next run may begin a day after the last one began. */
const hasRested = (role: Role) => role.world.now() - expedition.of(role).resetTime >= setting('expedition_reset_times');

// --- blessings

const blessingsOf = (role: Role) =>
  expedition.of(role).buff.map((ID) => rowOf('expeditionbuff', { ID }, 'common_game_config'));

/** Draws three blessings with different effects. */
function offer(): number[] {
  const offered: ReturnType<typeof rows<'expeditionbuff'>>[number][] = [];
  while (offered.length < OFFERED) {
    const others = rows('expeditionbuff').filter(({ desc }) => !offered.some((one) => one.desc === desc));
    offered.push(anyOf(others, ({ effectQuality }) => CHANCES[effectQuality]));
  }
  return offered.map(({ ID }) => ID);
}

export default {
  load: { onSetExpeditionDB: expedition.of },

  /** In the middle of a run. */
  outfit(role) {
    if (!isOpen(role, GATE)) return;
    begin(role);
    const barrierID = FORK + 4;
    const { barrier } = expedition.of(role);
    for (let stage = 1; stage <= barrierID; stage++) barrier[stage][1].state = 0;
    const buff = Array.from({ length: barrierID - 1 }, () => offer()[0]);
    expedition.change(role, { barrierID, starMax: barrierID, buff, choose: offer() });
  },

  fights: {
    [G_BATTLE_TYPE_TAB.BattleExpedition]: { attributes: (role, usual) => blessed(usual, blessingsOf(role)) },
  },

  requests: {
    /** The first run begins by itself. */
    query(role) {
      demandOpen(role, GATE);
      if (!expedition.of(role).resetTime) begin(role);
      else if (!expedition.of(role).resetNum && hasRested(role)) expedition.change(role, { resetNum: 1 });
      return {};
    },

    reset(role) {
      demandOpen(role, GATE);
      demand(expedition.of(role).resetNum || hasRested(role), 'expedition_reset_max');
      begin(role);
      return {};
    },

    challenge(role, stage: number, order: number) {
      const { barrierID, barrier, choose, starMax: highest } = expedition.of(role);
      const line = barrier[stage]?.[order];
      demand(line, 'common_game_praram');
      const army = rowOf('expeditiondata', { ID: line.army }, 'common_game_config');
      const foes = calMonsterFight(stationsOf(army, 'monster#'), line.level, weakening(blessingsOf(role)));
      const { won } = fought(role, G_BATTLE_TYPE_TAB.BattleExpedition, [foes], stage);
      demand(stage === barrierID + 1, 'expedition_completed');
      demand(!choose.length, 'expedition_choose');
      if (!won) return { battleResult: 0, dropData: [] };
      expedition.change(role, {
        barrierID: stage,
        starMax: Math.max(highest, stage),
        barrier: { ...barrier, [stage]: { ...barrier[stage], [order]: { ...line, state: 0 } } },
        choose: stage < STAGES ? offer() : [],
      });
      const prize = price(rowOf('expeditiongroup', { ID: line.level }, 'common_game_config'), 'reward#', 'num#');
      return { battleResult: 1, dropData: role.give(prize.map(([id, count]) => [id, count * (line.times ?? 1)])) };
    },

    chooseBuff(role, id: number) {
      const { choose, buff } = expedition.of(role);
      demand(choose.includes(id), 'expedition_dup');
      expedition.change(role, { buff: [...buff, id], choose: [] });
      return {};
    },

    refreshBuff(role) {
      const { choose, refreshNum } = expedition.of(role);
      demand(choose.length, 'expedition_choose');
      role.pay([dearer(1201)(refreshNum + 1)]);
      expedition.change(role, { refreshNum: refreshNum + 1, choose: offer() });
      return {};
    },
  },
} satisfies ServerModule<'Expedition'>;
