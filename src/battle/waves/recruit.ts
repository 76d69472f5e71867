import type { EnemyData } from '#battle/enemy/enemy';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { initAttr } from '#heroes/power/attributes';

const SKILLS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

const db = clientdb.instance;

export const skillsOf = (row: Row<'monster'>): Row<'skill'>[] =>
  SKILLS.flatMap((n) => db.getSkillByCfgID(row[`skill${n}`]) ?? []);

/** Data that monsters of a kind share; `strength` is a row of `monsterlv`. Null: a row or the body is missing. */
export function recruit(battle: gathercontrol, id: number, strength: number, isBoss = false): EnemyData | null {
  const row = db.getData('monster')?.[id];
  const level = db.getData('monsterlv')?.[strength];
  const body = row && battle.enemies[row.code];
  if (!row || !level || !body) {
    const lack = !row ? `monster ${id}` : !level ? `monsterlv ${strength}` : `body ${row.code}`;
    console.warn(`monster ${id} on ${battle.state.mapCfg.mapFile}: there is no ${lack}`);
    return null;
  }
  const share = (column: 'hp' | 'attack' | 'def') => Math.floor((level[column] * row[column]) / 10000);
  const attr = initAttr({
    1: share('hp'),
    2: share('attack'),
    3: share('def'),
    1030: row.speed,
    1008: level.effect_1008,
    1022: level.effect_1022,
    1023: level.effect_1023,
    1001: level.effect_1001,
    1003: level.effect_1003,
    1005: level.effect_1005,
  });
  return { row, body, attr, skillList: skillsOf(row), isBoss };
}
