import { attribute, BEST, BOON, type Buff, buff, type Effect, heal, REPLACES, rescue } from './effects';
import { passives } from './families';

/** Factors for the values of a passive skill, by form. */
const forms = [1, 1.2, 1.4];
export const [PASSIVE_FORMS, PASSIVE_LEVELS] = [3, 3];
/** For the levels 1 to 3. */
type Values = readonly [number, number, number];

/** One thing that a passive skill does. */
interface Gain {
  /** The text before the value. */
  word: string;
  unit: string;
  values: Values;
  /** Effects for a value (percents in hundredths) at a level of the buff. */
  effects(value: number, level: number): Effect[];
}

const percent = (word: string, values: Values, effects: Gain['effects']): Gain => ({
  word,
  unit: '%',
  values,
  effects,
});
/** Attributes that rise by so many percent. */
const share = (word: string, values: Values, ...ids: number[]) =>
  percent(word, values, (value) => ids.map((id) => attribute(id, value)));
const number = (word: string, values: Values, id: number): Gain => ({
  ...{ word, unit: '', values },
  effects: (value) => [attribute(id, value)],
});

/** By the number in `families.ts`. */
const gains: Readonly<Record<number, readonly Gain[]>> = {
  1: [share('攻击', [10, 20, 32], 201)],
  2: [share('出手', [8, 17, 28], 1034)],
  3: [share('移速', [7, 14, 22], 1031)],
  4: [share('拾取', [40, 90, 160], 1033), share('经验', [4, 8, 14], 1032)],
  5: [share('减伤', [6, 12, 20], 1023)],
  6: [share('回血', [60, 120, 200], 1009)],
  7: [share('飞速', [15, 25, 35], 1039), number('数量', [0, 0, 1], 1040)],
  8: [number('穿透', [1, 2, 3], 1043), number('弹射', [1, 2, 4], 1042)],
  9: [share('击退', [30, 60, 100], 1036), share('伤害', [3, 7, 12], 1022)],
  10: [share('持续', [15, 30, 50], 1037)],
  11: [share('大小', [10, 20, 35], 1041)],
  12: [share('暴击', [5, 10, 16], 1003), share('暴伤', [10, 20, 35], 1005)],
  13: [percent('每杀25个', [2, 2.5, 3], (_, level) => [[19, '1;2;3', 25, `110+${level}`]])],
  14: [percent('反伤', [100, 200, 320], (value) => [[4, 0, 1, 0, 0, 3, 0, value, 0, 10_000]])],
  15: [percent('每杀25个', [6, 10, 15], (_, level) => [[17, 1, 25, 0, 2, `115+${level}`]])],
  16: [percent('每少一成血攻击', [2.5, 4.5, 7], (value) => [[18, 1000, 201, value]])],
  17: [share('伤害', [15, 30, 50], 1026, 1028)],
  18: [share('伤害', [10, 20, 33], 1024)],
  19: [percent('每种苦头伤害', [5, 9, 14], (value) => [[21, 2, value]])],
  20: [percent('出手', [15, 25, 38], (_, level) => [[17, 4, 900, 0, 2, `109+${level}`]])],
  21: [percent('回血', [30, 45, 60], () => [rescue])],
  22: [percent('满35敌时攻击', [12, 22, 35], (_, level) => [[20, 35, `108+${level}`]])],
  23: [percent('溅射', [6, 11, 18], (value) => [[23, 0, 0, 80, 0, value]])],
  24: [share('五系', [15, 30, 50], 1017, 1018, 1019, 1020, 1021)],
};

/** The value at a level of a form, percents in hundredths. */
const worth = ({ unit, values }: Gain, form: number, level: number) =>
  Math.round(values[level - 1]! * forms[form - 1]! * (unit ? 10 : 1)) * (unit ? 10 : 1);

/** The buff's level: three for each form, one form after the other. */
export const buffLevel = (form: number, level: number) => PASSIVE_LEVELS * (form - 1) + level;

const levelsOf = (effects: (form: number, level: number) => Effect[]) =>
  forms.flatMap((_, i) => [1, 2, 3].map((level) => effects(i + 1, level)));

/** A buff that a passive skill causes, with the values from the skill's text. */
function brought(no: number, id: number, name: string, time: number, effect: (value: number) => Effect): Buff {
  const [gain] = gains[no]!;
  const levels = levelsOf((form, level) => [effect(worth(gain!, form, level))]);
  return buff(id, name, time < 0 ? BEST : REPLACES, BOON, time, levels);
}

export const passiveBuffs: readonly Buff[] = [
  brought(22, 108, '万夫之勇', -1, (value) => attribute(201, value)),
  brought(20, 109, '连步', 4000, (value) => attribute(1034, value)),
  brought(13, 110, '饮血', 0, heal),
  brought(15, 115, '金钟罩', 15_000, (value) => [9, 0, 1, value, 0, 1, 115]),
  brought(21, 116, '再生', 0, heal),
  ...passives.map(([name], i) => {
    const levels = levelsOf((form, level) =>
      gains[i + 1]!.flatMap((gain) => gain.effects(worth(gain, form, level), buffLevel(form, level))),
    );
    return buff(201 + i, name, BEST, BOON, -1, levels, i === 20 ? { next: (level) => `116+${level}` } : {});
  }),
];

/** What a level does for the player: `攻击 10%→20%`. */
export function passiveText(no: number, form: number, level: number): string {
  const lines = gains[no]!.map((gain) => {
    const shown = (at: number) => `${worth(gain, form, at) / (gain.unit ? 100 : 1)}${gain.unit}`;
    const [now, before] = [shown(level), level > 1 ? shown(level - 1) : '0'];
    if (now === '0') return '';
    return `${gain.word} ${before === '0' || before === now ? now : `${before}→${now}`}`;
  });
  return [passives[no - 1]![1], ...lines.filter(Boolean)].join('\n');
}
