import { table } from './balance/table';

const [OURS, THEIRS] = [1, 2];
const EVERYBODY = 5;
/** Ten-thousandths by quality: the values of a line are worth 1.2, 2.2 and 3.5 % of strength. */
type Blessing = [name: string, icon: string, whose: number, what: string, type: number, values: number[]];

const blessings: Blessing[] = [
  ['长生', 'heart-plus@jade', OURS, '我方气血', 101, [300, 500, 800]],
  ['锋芒', 'sword-brandish@gold', OURS, '我方伤害', 1022, [300, 500, 800]],
  ['会心', 'bullseye@red', OURS, '我方暴击率', 1003, [500, 800, 1300]],
  ['重击', 'hammer-drop@amber', OURS, '我方暴击伤害', 1005, [2000, 3500, 5500]],
  ['护体', 'shield-reflect@sky', OURS, '我方减伤', 1023, [200, 400, 600]],
  ['轻身', 'feather@green', OURS, '我方闪避率', 1001, [200, 400, 600]],
  ['破甲', 'cracked-shield@purple', THEIRS, '敌方气血', 101, [-300, -500, -800]],
  ['缚刃', 'broken-arrow@rose', THEIRS, '敌方攻击', 201, [-300, -500, -800]],
];

/** The lowest quality of a blessing. */
const RARE = 3;

export default table(
  { int: 'ID effectQuality campNum effectObj effectType', string: 'desc effectDesc icon', number: 'effectValue' },
  () =>
    blessings.flatMap(([desc, icon, effectObj, what, effectType, values], i) =>
      values.map((effectValue, step) => ({
        ...{ ID: 10 * (i + 1) + step + RARE, effectQuality: step + RARE, campNum: EVERYBODY, effectObj, effectType },
        ...{ desc, icon: `icon/${icon}`, effectValue },
        effectDesc: `${what} ${effectValue > 0 ? '+' : ''}${effectValue / 100}%`,
      })),
    ),
);
