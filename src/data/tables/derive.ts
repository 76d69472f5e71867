import { type BuffBase, type BuffLevel, groups, type Row, type Table, type Tables } from '#data/tables/tables';

/** Name of a new table -> function that makes it from another table. */
export type Derivations = {
  // biome-ignore lint/suspicious/noExplicitAny: each derivation knows its own tables
  [Name in keyof Tables]?: (table: Table<any>, other: Table<any>) => Tables[Name];
};

/** Table -> second file that is needed to make tables from it. */
export const partners: Record<string, string> = { fashionsuit: 'fashion', buffTemp: 'effect' };

/** Tables that stay available although others are made from them. */
export const lasting = new Set(['mapdata', 'gongfa', 'fashionsuit', 'skill']);

/** Name of a table -> tables that are made from it. */
export const derivations: Record<string, Derivations> = {
  mapdata: { maprewarddata: rewarding },

  gongfa: {
    stonetypebaseid(rows: Tables['gongfa']) {
      const ids: Table<number[]> = {};
      for (const row of Object.values(rows)) under(ids, row.type, []).push(row.ID);
      return ids;
    },
  },

  equipqualityTemp: {
    equipquality_stagenum(rows: Table<Row<'equipquality'>>) {
      const count: Table<Table<number>> = {};
      for (const { equipType, qualityStage } of Object.values(rows)) {
        const stages = under(count, equipType, {});
        stages[qualityStage] = (stages[qualityStage] ?? 0) + 1;
      }
      return count;
    },
  },

  mountsheartTmp: { mountsheart: byCode, mountshearttotal: highest },
  wingflyTmp: { wingfly: byCode, wingflytotal: highest },

  fashionsuit: {
    fashion(suits: Tables['fashionsuit'], fashion: Tables['fashion']) {
      for (const suit of Object.values(suits)) {
        for (let n = 1; ; n++) {
          const member = suit[`needFashionId${n}` as keyof typeof suit];
          if (!member) break;
          if (fashion[member]) fashion[member].suitId = suit.ID;
        }
      }
      return fashion;
    },
  },

  drawTmp: {
    draw(rows: Table<Row<'draw'>>) {
      const draw: Tables['draw'] = {};
      for (const row of Object.values(rows)) under(draw, row.drawType, []).push(row);
      for (const list of Object.values(draw)) list.sort((a, b) => a.maxLv - b.maxLv);
      return draw;
    },
  },

  buffTemp: {
    /** Group rows come before the effects of their kind, base rows before the levels of their buff. */
    buff(rows: Table<Row<'buff'>>, effectRows: Table<Row<'effect'>>) {
      const effects: BuffLevel['effect'] = {};
      let groupID = 0;
      for (const row of Object.values(effectRows)) {
        if (row.groupID > 0) groupID = row.groupID;
        else if (row.effectID > 0) effects[row.effectID] = { ...row, groupID };
      }
      const buff: Table<BuffBase> = {};
      let base: BuffBase | undefined;
      for (const row of Object.values(rows)) {
        if (row.buffID > 0) {
          base = { ...row };
          buff[row.buffID] = base;
        } else if (row.level > 0 && base) {
          const { buffID, buffType, buffname, ReplaceRule, MaxAddTimes, effectType } = base;
          const effect = Object.fromEntries((row.effectID ?? []).map((id) => [id, effects[id]]));
          base[row.level] = { ...row, buffID, buffType, buffname, ReplaceRule, MaxAddTimes, effectType, effect };
        }
      }
      return buff;
    },
  },
};

/** Stages whose chest shows its contents. */
export function rewarding(rows: Tables['mapdata']): Tables['maprewarddata'] {
  return Object.fromEntries(Object.entries(rows).filter(([, row]) => row.boxRewardShowIcon?.length));
}

/** The table's value at a key; if there is none, stores `first` there. */
function under<T>(table: Table<T>, key: string | number, first: T): T {
  const there = table[key] ?? first;
  table[key] = there;
  return there;
}

type Point = { point: number; isGrade: number; lv: number };

/** Rows by point, stage and level code. */
function byCode<R extends Point>(rows: Table<R>): Table<Table<Table<R>>> {
  const codes: Table<Table<Table<R>>> = {};
  for (const row of Object.values(rows)) {
    under(under(codes, row.point, {}), row.isGrade, {})[1000 * row.isGrade + row.lv] = row;
  }
  return codes;
}

/** The highest level of each point's stages. */
function highest(rows: Table<Point>): Table<Table<number>> {
  const levels: Table<Table<number>> = {};
  for (const { point, isGrade, lv } of Object.values(rows)) {
    const stages = under(levels, point, {});
    stages[isGrade] = Math.max(stages[isGrade] ?? 0, lv);
  }
  return levels;
}

for (const [name, [source, ...columns]] of Object.entries(groups)) {
  derivations[source] = {
    ...derivations[source],
    [name]: (rows: Table<Record<string, unknown>>) => group(rows, columns),
  };
}

function group(rows: Table<Record<string, unknown>>, columns: readonly string[]): object {
  type Level = Record<string, unknown>;
  const make = (depth: number) => (columns[depth].endsWith('[]') ? [] : {}) as Level;
  const names = columns.map((column) => column.replace('[]', ''));
  const last = names.length - 1;
  const out = make(0);
  for (const row of Object.values(rows)) {
    let level = out;
    for (let depth = 0; depth < last; depth++) {
      level = under(level as Table<Level>, row[names[depth]] as string, make(depth + 1));
    }
    level[row[names[last]] as string] = row;
  }
  return out;
}
