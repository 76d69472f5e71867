import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';

type Attributes = Record<string, number>;

const STATIONS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** Name on the card, then the numbers of the monsters' columns: value, and its raise in ten-thousandths. */
const MIXED: readonly [name: string, ...parts: (readonly [value: number, raise?: number])[]][] = [
  ['_atk', [1, 51]],
  ['_hp', [2, 52]],
  ['_def1', [3, 53], [5, 55]],
  ['_def2', [4, 54], [5, 55]],
  ['_exact', [101]],
  ['_dodge', [102]],
  ['_crit', [103]],
  ['_uncrit', [104]],
  ['_subhurt', [105]],
  ['_addhurt', [106]],
];

/** The information card of a computer player: what a real player's record tells, made of tables. */
export function robotCard(robotID: number, done: (card: object) => void): void {
  const row = clientdb.instance.getData('robot')?.[robotID];
  if (!row) return;
  const monsters = [...row.monsterIdTop, ...row.monsterIdBottom].filter(Boolean);
  const groups = new Set(monsters.map((id) => Math.floor(id / 1000000)));
  clientdb.instance.addMonsterConfig([...groups], () => done(card(row)));
}

function card(row: Row<'robot'>): object {
  const pet: Record<number, object> = {};
  const equip: Record<number, object> = {};
  const holy: Record<number, object> = {};
  const items = (from: readonly number[], levels: readonly number[], station: number, each: number, owner: number) => {
    const found: Record<number, object> = {};
    for (let slot = each * (station - 1) + 1; slot <= each * station; slot++) {
      const id = from[slot - 1];
      if (id) found[slot] = { id, owner, enhance: levels[slot - 1], exp: 0, refine: 0, star: 0, advance: 0, feeds: {} };
    }
    return found;
  };
  let owner = 0;
  for (const station of STATIONS) {
    const id = row[`station${station}`];
    if (!id) continue;
    owner++;
    pet[owner] = {
      id,
      level: row.petLevel[station - 1],
      formation: owner,
      formation_p: station,
      attr: attributes(row, station),
      awake: { level: 0 },
      grade: 0,
      exp: 0,
      ally: 0,
      potential: 0,
      power: 0,
      wait_for_battle: 0,
      culture: {},
      destiny_list: {},
      feeds: {},
    };
    Object.assign(equip, items(row.equip, row.equipLevel, station, 4, owner));
    Object.assign(holy, items(row.holy, row.holylevel, station, 2, owner));
  }
  const baseInfo = {
    roleID: row.ID,
    name: row.name,
    face: row.face,
    lvl: row.level,
    power: row.fight,
    alliance_id: 0,
    alliance_name: '',
    title: 0,
    vip: 0,
  };
  return { baseInfo, pet, equip, holy };
}

/** A station's upper and lower monster, mixed. */
function attributes(row: Row<'robot'>, station: number): Attributes {
  const monster = (id: number) => clientdb.instance.getMonsterDataById(id) ?? {};
  const top = monster(row.monsterIdTop[station - 1]);
  const bottom = monster(row.monsterIdBottom[station - 1]);
  const share = row.monsterDetailBottomRate / 10000;
  const mix = (value: (from: Attributes) => number) => Math.floor(value(top) * (1 - share) + value(bottom) * share);
  const attr = (from: Attributes, column = 0) => from[`attr${column}`] ?? 0;
  const mixed = MIXED.map(([name, ...parts]) => [
    name,
    mix((from) => parts.reduce((sum, [value, raise]) => sum + attr(from, value) * (1 + attr(from, raise) / 10000), 0)),
  ]);
  return {
    ...Object.fromEntries(mixed),
    _speed: mix((from) => from.speed ?? 0),
    _ang: attr(top, 6),
    _angAdd: attr(top, 7),
  };
}
