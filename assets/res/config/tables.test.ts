import { describe, expect, test } from 'vitest';
import { figures } from '#art/living/figures';
import { drawPicture } from '#art/picture';
import { commontool } from '#data/tools/commontool';
import { type Content, contentOf } from './balance/table';

type Row = unknown[];
interface Table {
  types: string[];
  columns: string[];
  rows: Row[];
}

const modules = import.meta.glob<unknown>(['./*.json', './*.ts', '!./*.test.ts'], { eager: true, import: 'default' });
const tables = new Map<string, Table>();
for (const [path, file] of Object.entries(modules)) {
  const content = contentOf(file as Content);
  if (!Array.isArray(content)) continue; // skips tables with rows by key
  const [types, columns, ...rows] = content as [string[], string[], ...Row[]];
  tables.set(path.slice(2, path.lastIndexOf('.')), { types, columns, rows });
}

const isList = (cell: unknown, type: string) => Array.isArray(cell) && cell.every((entry) => typeof entry === type);
const fits: Record<string, (cell: unknown) => boolean> = {
  int: Number.isInteger,
  number: Number.isFinite,
  string: (cell) => typeof cell === 'string',
  bool: (cell) => typeof cell === 'boolean',
  intarray: (cell) => isList(cell, 'number') && (cell as number[]).every(Number.isInteger),
  numberarray: (cell) => isList(cell, 'number'),
  stringarray: (cell) => isList(cell, 'string'),
};

const keyColumns = /^(id|lv|level|name|itemid|teamid|attrlvid|petnumber)$/i;
const keys = (name: string) => new Set(tables.get(name)!.rows.map((row) => row[0]));

/** A column of a table, the first one unless named. */
function columnOf(table: string, name?: string): unknown[] {
  const { columns, rows } = tables.get(table)!;
  return rows.map((row) => row[name ? columns.indexOf(name) : 0]);
}

/** Every cell of the columns that `wanted` picks, lists cell by cell, as [where, value]. */
function* cells(wanted: (table: string, column: string) => boolean): Generator<[string, unknown]> {
  for (const [name, { columns, rows }] of tables) {
    for (const [i, column] of columns.entries()) {
      if (!wanted(name, column)) continue;
      for (const row of rows) for (const value of [row[i]].flat()) yield [`${name} ${row[0]} ${column}`, value];
    }
  }
}

const missing = (found: Iterable<[string, unknown]>, exists: (value: unknown) => boolean) =>
  [...found].filter(([, value]) => !exists(value)).map(([where, value]) => `${where}: ${value}`);

test.each([...tables])('%s is well formed', (_, { types, columns, rows }) => {
  expect(types.filter((type) => !fits[type])).toEqual([]);
  expect(types).toHaveLength(columns.length);
  expect(new Set(columns).size).toBe(columns.length);
  expect(rows.filter((row) => row.length !== columns.length)).toEqual([]);
  const wrong = rows.flatMap((row) =>
    row.flatMap((cell, i) => (fits[types[i]!]!(cell) ? [] : [`${row[0]} ${columns[i]}: ${JSON.stringify(cell)}`])),
  );
  expect(wrong).toEqual([]);
  if (keyColumns.test(columns[0]!)) expect(new Set(rows.map((row) => row[0])).size).toBe(rows.length);
});

describe('what a cell refers to exists', () => {
  test('configuration texts, which no plain number hits by chance', () => {
    const texts = keys('configtextnode');
    const plain = new Set(['control', 'defaultnickname', 'effect', 'textnode', 'configtextnode']);
    const wrong: string[] = [];
    for (const [name, { types, columns, rows }] of tables) {
      for (const row of rows) {
        for (const [i, cell] of row.entries()) {
          if (!types[i]!.startsWith('string')) continue;
          for (const text of [cell].flat()) {
            if (/^[1-9]\d*$/.test(text as string) && texts.has(Number(text)) === plain.has(name)) {
              wrong.push(`${name} ${row[0]} ${columns[i]}: ${text}`);
            }
          }
        }
      }
    }
    expect(wrong).toEqual([]);
  });

  test('objects that are given, shown or paid', () => {
    const owners: Record<number, string> = { 1: 'pet', 3: 'equip', 4: 'item', 6: 'equipstone', 9: 'artifact' };
    Object.assign(owners, { 17: 'treasure', 18: 'treasurechip', 19: 'fashion', 23: 'faqi' });
    const records = Object.fromEntries(Object.values(owners).map((name) => [name, keys(name)]));
    const objectColumn =
      /^((first|pack|box|circle|rare|special|clean|task|boss|quality|star)?reward(item|id|preview)?\d*|award(Item\d|ObjID)|(cost|general|unlock|invert)(Id|Item)\d*|previewShowIcon|showItemID\d|successItem|itemId|objID|currencyType|ticketId|resolveId|obtainItem|(pices|chip)Id|item|equip|holy)$/i;
    const exists = (id: unknown) => {
      const owner = owners[Math.floor((id as number) / 10000)];
      return !owner || records[owner]!.has(id);
    };
    expect(
      missing(
        cells((_, column) => objectColumn.test(column)),
        exists,
      ),
    ).toEqual([]);
    const control = tables.get('control')!.rows.filter(([name]) => /item(\d|_id)?$/i.test(name as string));
    expect(control.filter(([, value]) => (value as string).split(';').some((id) => !exists(Number(id))))).toEqual([]);
  });

  test('rows of other tables', () => {
    const owners: [column: RegExp, owner: string, key?: string][] = [
      [/^\w+ (effectType\d*|(base|only)Effect\d|suitEffect\d\d|guideEffectType)$/, 'effecttype'],
      [/^animal\w+ animalId$/, 'animal'],
      [/^faqi\w+ (faqiID\d?|drawFaqi|faqi)$/, 'faqi'],
      [/^faqiguidelv guideId$/, 'faqiguide'],
      [/^fashion\w+ (fashionID|needFashionId\d+)$/, 'fashion'],
      [/^treasure suitId$/, 'treasuresuit'],
      [/^treasuresuit needTreasureId\d$/, 'treasure'],
      [/^artifact (mainEffect|secondEffect\d)$/, 'artifacteffecttype'],
      [/^artifacteffecttype type\d+$/, 'artifacteffect'],
      [/^wuxueskill2 needSkillId$/, 'wuxueskill1', 'wuxueId'],
      [/^skillrougue skillID$/, 'skill', 'skillID'],
      [/^(faqistarlv faqiSkill\d|wuxueskill\d skillID|animalstar skill|monster skill\d)$/, 'skill'],
      [/^wuxueeffect1 conditionPetLv$/, 'petlv'],
      [/^wuxueeffect2 conditionRefiningLv$/, 'petrefininglv'],
      [/^(faqiplanslot|faqislot) openMap|wuxueskill1 conditionMap$/, 'map'],
      [/^draw \w+RewardId\d?$/, 'reward'],
      [/^conditionmapdata team\d$/, 'multipleteam'],
      [/^multipleteam attrlv\d$/, 'multipleteamattribute'],
      [/^multipleteam monster\d$/, 'pet'],
      [/^(treasure petOnly|specialequip\w+ petId)$/, 'pet'],
    ];
    for (const [column, owner, key] of owners) {
      const known = new Set(columnOf(owner, key));
      const found = [...cells((table, name) => column.test(`${table} ${name}`))];
      expect(found.length, `${column}`).toBeGreaterThan(0);
      expect(missing(found, (id) => id === 0 || known.has(id))).toEqual([]);
    }
  });

  test('obtain ways', () => {
    const ways = keys('obtainway');
    const wayColumn = /^(wayNum|useWay|fragmentWayNum|obtainWay\d*|obtainWayID)$/;
    const found = cells((_, column) => wayColumn.test(column));
    expect(missing(found, (id) => id === 0 || ways.has(id))).toEqual([]);
  });

  test('drawings', () => {
    const drawn = /^((item|obtainway|equipstone|wuxue\w+) code|(fashion|pet|animal) code1|(equip|faqi) icon)$/;
    const found = cells((table, column) => drawn.test(`${table} ${column}`));
    const isDrawn = (path: string) => {
      const [, animal] = /^(?:animal|headshot)\/(?!role)([a-z]+(?:_\d+)?)$/.exec(path) ?? [];
      return animal ? animal in figures : !!drawPicture(`icon/${path}`);
    };
    const { getCodeFolder } = commontool.instance;
    expect(missing(found, (code) => isDrawn(getCodeFolder(`${code}`) + code))).toEqual([]);
    const faces = cells((table, column) => `${table} ${column}` === 'face face');
    expect(missing(faces, (code) => isDrawn(`headshot/${code}`))).toEqual([]);
  });

  test('living figures', () => {
    const found = cells((table, column) => /^((map|monster) code|animal code2)$/.test(`${table} ${column}`));
    expect(missing(found, (code) => (code as string) in figures)).toEqual([]);
  });
});

describe('levels', () => {
  const highest = (table: string, column?: string) => Math.max(...(columnOf(table, column) as number[]));
  const setting = (name: string) => Number(tables.get('control')!.rows.find((row) => row[0] === name)![1]);

  /** Tables with levels: columns that tell series apart, the level's column, its first and its last reachable value. */
  const ladders: [table: string, kinds: string[], level: string, first: number, last: number][] = [
    ['exp', [], 'LV', 1, 200],
    ['petlv', [], 'level', 1, 288],
    ['petbreak', [], 'level', 1, highest('petlv', 'condition1')],
    ['petthrough', [], 'level', 1, highest('petlv', 'condition2')],
    ['petrefininglv', [], 'level', 1, 13],
    ['petrefining', ['slotType'], 'slotLv', 1, highest('petrefininglv')],
    ['equiplevel', [], 'level', 1, highest('exp') * setting('equip_Lev_PlayerLv')],
    ['equipquality', ['equipType'], 'qualityLv', 0, 69],
    ['equipstar', ['slotType'], 'starLv', 1, 10],
    ['equipsoul', ['slotType'], 'soulLv', 1, 50],
    ['equipmaster', ['masterType'], 'typeLv', 1, 10],
    ['equipstone', ['type'], 'level', 1, 21],
    ['faqistarlv', ['faqiID'], 'faqiLv', 0, 18],
    ['faqiguidelv', ['guideId'], 'guideLv', 0, 18],
    ['faqidraw', [], 'drawLv', 1, 10],
    ['wuxueeffect1', ['wuxueId'], 'lv', 1, 60],
    ['wuxueeffect2', ['wuxueId'], 'lv', 1, 1],
    ['wuxueskill1', ['wuxueId'], 'lv', 1, 9],
    ['wuxueskill2', ['wuxueId'], 'lv', 1, highest('wuxueskill1', 'lv')],
    ['animallv', [], 'level', 1, highest('animalstar', 'lvLimit')],
    ['animalstar', ['animalId'], 'star', 0, 5],
    ['animalsoul', ['animalId'], 'stage', 1, 11],
    ['fashionstar', ['fashionID'], 'starLv', 0, 10],
    ['mountslv', [], 'level', 1, highest('exp') * setting('mounts_lv_limit')],
    ['winglv', [], 'level', 1, highest('exp') * setting('wing_lv_limit')],
    ['mountsheart', ['point'], 'lv', 0, 100],
    ['wingfly', ['point'], 'lv', 0, 100],
    ['artifactlevel', [], 'level', 1, 20],
    ['specialequiplevel', [], 'lv', 1, highest('specialequipquality', 'maxLv')],
  ];

  test('foes get stronger with each', () => {
    const { columns, rows } = tables.get('monsterlv')!;
    const falls = ['hp', 'attack', 'def'].flatMap((name) => {
      const at = (row?: Row) => Number(row?.[columns.indexOf(name)]);
      const isNext = (row: Row, i: number) => Number(row[0]) - 1 === rows[i - 1]?.[0];
      // Foes that never strike have no attack: 0 needn't rise.
      const falls = (row: Row, i: number) => isNext(row, i) && at(rows[i - 1]) > 0 && at(row) <= at(rows[i - 1]);
      return rows.filter(falls).map(([level]) => `${name} ${level}`);
    });
    expect(falls).toEqual([]);
  });

  test.each(ladders)('%s has them all', (name, kinds, level, first, last) => {
    const { columns, rows } = tables.get(name)!;
    const reached: Record<string, number> = {};
    for (const row of rows) {
      const kind = kinds.map((column) => row[columns.indexOf(column)]).join();
      const next = kind in reached ? reached[kind]! + 1 : first;
      expect(row[columns.indexOf(level)], `${name} ${kind}`).toBe(next);
      reached[kind] = next;
    }
    expect(Math.min(...Object.values(reached))).toBeGreaterThanOrEqual(last);
  });
});

test('the diamond shop is the only place for its goods: nobody sells them beside it, cheaper and without end', () => {
  const goods = new Set(columnOf('shop_jd', 'itemId'));
  expect(columnOf('shopitem').filter((id) => goods.has(id))).toEqual([]);
});
