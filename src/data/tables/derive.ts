import { type BuffBase, type BuffLevel, groups, type Row, type Table, type Tables } from '#data/tables/tables';

// biome-ignore lint/suspicious/noExplicitAny: each derivation knows its own tables
export type Derivation = (table: Table<any>, other: Table<any>) => Partial<Tables>;

/** Files that a derivation needs besides its own table. */
export const companions: Record<string, string> = { fashionsuit: 'fashion', buffTemp: 'effect' };

/** Tables that stay after others were made from them. */
export const lasting = new Set(['mapdata', 'gongfa', 'fashionsuit', 'skill']);

/** What is made from a table as soon as it is there, by the table's name. */
export const derivations: Record<string, Derivation> = {
  mapdata: (rows: Tables['mapdata']) => ({
    maprewarddata: Object.fromEntries(Object.entries(rows).filter(([, row]) => row.boxRewardShowIcon?.length)),
  }),

  gongfa: (rows: Tables['gongfa']) => {
    const ids: Table<number[]> = {};
    for (const row of Object.values(rows)) under(ids, row.type, []).push(row.ID);
    return { stonetypebaseid: ids };
  },

  equipqualityTemp: (rows: Table<Row<'equipquality'>>) => {
    const count: Table<Table<number>> = {};
    for (const { equipType, qualityStage } of Object.values(rows)) {
      const stages = under(count, equipType, {});
      stages[qualityStage] = (stages[qualityStage] ?? 0) + 1;
    }
    return { equipquality_stagenum: count };
  },

  mountsheartTmp: (rows: Table<Row<'mountsheart'>>) => {
    const [mountsheart, mountshearttotal] = points(rows);
    return { mountsheart, mountshearttotal };
  },
  wingflyTmp: (rows: Table<Row<'wingfly'>>) => {
    const [wingfly, wingflytotal] = points(rows);
    return { wingfly, wingflytotal };
  },

  fashionsuit: (suits: Tables['fashionsuit'], fashion: Tables['fashion']) => {
    for (const suit of Object.values(suits)) {
      for (let n = 1; ; n++) {
        const member = suit[`needFashionId${n}` as keyof typeof suit];
        if (!member) break;
        if (fashion[member]) fashion[member].suitId = suit.ID;
      }
    }
    return { fashion };
  },

  drawTmp: (rows: Table<Row<'draw'>>) => {
    const draw: Tables['draw'] = {};
    for (const row of Object.values(rows)) under(draw, row.drawType, []).push(row);
    for (const list of Object.values(draw)) list.sort((a, b) => a.maxLv - b.maxLv);
    return { draw };
  },

  /** Group rows come before the effects of their kind, base rows before the levels of their buff. */
  buffTemp: (rows: Table<Row<'buff'>>, effectRows: Table<Row<'effect'>>) => {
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
    return { buff };
  },
};

/** What a table holds at a key; the first time, what is given. */
function under<T>(table: Table<T>, key: string | number, first: T): T {
  const there = table[key] ?? first;
  table[key] = there;
  return there;
}

/** Rows by point, stage and level code, and the highest level of each stage. */
function points<R extends { point: number; isGrade: number; lv: number }>(rows: Table<R>) {
  const byCode: Table<Table<Table<R>>> = {};
  const highest: Table<Table<number>> = {};
  for (const row of Object.values(rows)) {
    const { point, isGrade, lv } = row;
    under(under(byCode, point, {}), isGrade, {})[1000 * isGrade + lv] = row;
    const top = under(highest, point, {});
    top[isGrade] = Math.max(top[isGrade] ?? 0, lv);
  }
  return [byCode, highest] as const;
}

for (const [name, [source, ...columns]] of Object.entries(groups)) {
  const special = derivations[source];
  derivations[source] = (rows, other) => ({ ...special?.(rows, other), [name]: group(rows, columns) });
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
