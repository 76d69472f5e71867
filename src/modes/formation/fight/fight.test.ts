import { beforeAll, expect, test } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { initAttr } from '#heroes/power/attributes';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';
import { fight } from '#modes/formation/fight/fight';
import { soldierAt, type soldiercfg } from '#modes/formation/soldiercfg';
import { timeline } from '#modes/formation/view/timeline';
import { find, loadTables } from '#server/base/tables';

const { BattleDailyCopy, BattleArena, BattleArtifact, BattleOnline, BattleGuildFight } = G_BATTLE_TYPE_TAB;
const FIGHTS = 120;

beforeAll(loadTables);

/** Instruments of the schools metal, fire, earth, wood, water, and metal again. */
const instruments = [233001, 233002, 233003, 234001, 234002, 235001];
/** A hero who has just reached a level, with the gear of that level. */
function hero(level: number, strength = 1, side = SOLDIER_SIDE.OUR, speed = 231): soldiercfg {
  const opened = (levels: number[]) => levels.filter((from) => level >= from);
  const attr = { ...initAttr(attributesAt(level, strength)), ATTR_1030: speed };
  const star = opened([47, 71, 95]).length;
  const beasts = opened([10, 20]).map(() => ({ ID: 103, star }));
  return soldierAt(side, 2, {
    level,
    attr,
    gear: { instruments: instruments.slice(0, 3 + opened([5, 15, 24]).length), beasts, star: 0 },
  });
}

type Team = readonly (readonly [slot: number, petID: number])[];
const team = (level: number, foes: Team, more: Partial<soldiercfg> = {}) =>
  foes.map(([slot, petID]) => soldierAt(SOLDIER_SIDE.ENEMY, slot, { petID, level, ...more }));

const waves: Team[] = [
  [
    [1, 20001],
    [2, 20002],
    [3, 20004],
  ],
  [
    [1, 20011],
    [2, 20003],
    [3, 20011],
    [5, 20009],
  ],
  [
    [2, 20105],
    [5, 20006],
  ],
];
const small: Team = [1, 2, 4, 3, 6, 9].map((kind, i) => [i + 1, 20000 + kind]);

function play(type: G_BATTLE_TYPE_TAB, ours: soldiercfg, theirs: readonly (readonly soldiercfg[])[]) {
  const fights = Array.from({ length: FIGHTS }, (_, i) => fight(find, type, 7919 * (i + 1) + 13, [[ours]], theirs));
  const seconds = fights.map(({ bouts: [{ bout }] }) => timeline(bout!.events).seconds);
  return {
    won: fights.filter(({ won }) => won).length / FIGHTS,
    seconds: seconds.reduce((sum, one) => sum + one, 0) / FIGHTS,
  };
}

// A hero as strong as his level expects wins most of his fights; all last about equally long.
test.each([
  ['six small foes', 21, BattleDailyCopy, (l: number) => [team(l, small)]],
  [
    'an elite and three',
    40,
    BattleDailyCopy,
    (l: number) => [
      team(l, [
        [1, 20011],
        [2, 20105],
        [3, 20004],
        [5, 20009],
      ]),
    ],
  ],
  [
    'two elites and four',
    54,
    BattleDailyCopy,
    (l: number) => [
      team(l, [
        [1, 20001],
        [2, 20105],
        [3, 20002],
        [4, 20003],
        [5, 20106],
        [6, 20003],
      ]),
    ],
  ],
  [
    'a boss whose blows are counted',
    95,
    BattleDailyCopy,
    (l: number) => [team(l, [[5, 20201]], { atkcount: [4, 10, 19, 25] })],
  ],
  ['three waves', 71, BattleArtifact, (l: number) => waves.map((one) => team(l, one))],
])('%s at level %i', (_, level, type, foes) => {
  const [weak, equal, strong] = [0.8, 1, 1.25].map((strength) => play(type, hero(level, strength), foes(level)));
  expect([weak.won, strong.won]).toEqual([0, 1]);
  expect(equal.won).toBeGreaterThan(0.75);
  expect(equal.won).toBeLessThan(1);
  for (const { seconds } of [weak, equal, strong]) {
    expect(seconds).toBeGreaterThan(17);
    expect(seconds).toBeLessThan(28);
  }
});

test('equal heroes win by turns, at every level alike, whoever begins', () => {
  for (const level of [20, 60, 100, 140]) {
    const rounds = [230, 232].map((speed) =>
      play(BattleArena, hero(level), [[hero(level, 1, SOLDIER_SIDE.ENEMY, speed)]]),
    );
    expect(rounds[0].won + rounds[1].won).toBeGreaterThan(0.7);
    expect(rounds[0].won + rounds[1].won).toBeLessThan(1.3);
  }
  const strong = play(BattleArena, hero(71, 1.25), [[hero(71, 1, SOLDIER_SIDE.ENEMY)]]);
  expect(strong.won).toBe(1);
});

test('the same seed tells the same story, in whole numbers', () => {
  const tell = (seed: number) =>
    fight(find, BattleDailyCopy, seed, [[hero(71)]], [team(71, small)]).bouts[0].bout!.events;
  expect(tell(4711)).toEqual(tell(4711));
  expect(tell(4712)).not.toEqual(tell(4711));
  const numbers = tell(4711)
    .flatMap((event) => Object.values(event))
    .filter((value) => typeof value === 'number');
  expect(numbers.every(Number.isSafeInteger)).toBe(true);
});

test('who stands in the back row strikes less, and is struck even less', () => {
  const first = (place: number) => {
    const ours = Object.assign(hero(71), { battlePos: place });
    const { events } = fight(find, BattleDailyCopy, 1, [[ours]], [team(71, small)]).bouts[0].bout!;
    const blows = events.filter((event) => event.kind === 'hurt');
    return [blows.find(({ at }) => at !== place)!.damage, blows.find(({ at }) => at === place)!.damage];
  };
  const [front, back] = [first(2), first(5)];
  expect(back[0] / front[0]).toBeCloseTo(0.9, 1);
  expect(back[1] / front[1]).toBeCloseTo(0.85, 1);
});

test('two bouts of three decide; who has nobody loses his', () => {
  const rival = hero(60, 1, SOLDIER_SIDE.ENEMY);
  const [strong, weak] = [hero(60, 1.5), hero(60, 0.5)];
  const results = (...ours: (soldiercfg | undefined)[]) => {
    const teams = ours.map((one) => (one ? [one] : []));
    const { won, bouts } = fight(find, BattleOnline, 1, teams, [[rival], [rival], [rival]]);
    return [won, ...bouts.map((one) => one.won)];
  };
  expect(results(strong, strong, weak)).toEqual([true, true, true]);
  expect(results(strong, undefined, strong)).toEqual([true, true, false, true]);
  expect(results(undefined, weak, strong)).toEqual([false, false, false]);
});

test('a boss that never falls takes more from who is stronger', () => {
  const damage = [0.8, 1, 1.5].map((strength) => {
    const boss = team(54, [[5, 20201]], { isEndless: true });
    const { bouts } = fight(find, BattleGuildFight, 5, [[hero(54, strength)]], [boss]);
    return bouts[0].bout!.damage / find('monsterlv', 20054)!.hp;
  });
  expect(damage[0]).toBeGreaterThan(30);
  expect(damage[1]).toBeGreaterThan(damage[0]);
  expect(damage[2]).toBeGreaterThan(2 * damage[1]);
});
