import { nameOf } from '#engine/asset';

/**
 * Tables, saved settings and servers name the pictures of the shared interface by number.
 * Each rule says what such a number shows; `#` stands for the quality or kind in it.
 */
const rules: [name: RegExp, picture: string, offset?: number][] = [
  // By quality
  [/^common3_100(\d+)$/, 'ui/ground/#'],
  [/^common3_1[13]0(\d+)$/, 'ui/frame/#'],
  [/^common3_150(\d+)$/, 'ui/ring/#'],
  [/^common3_160(\d+)$/, 'ui/card/#'],
  [/^common3_1[78]0(\d+)$/, 'ui/front/#'],
  [/^common3_200(\d+)$/, 'ui/pip/#'],
  [/^common3_300(\d+)$/, 'ui/star/#'],
  [/^common3_40(\d+)$/, 'ui/banner/#'],
  [/^common5_1[78]0(\d+)$/, 'ui/banner/#'],
  [/^common6_210(\d+)$/, 'ui/disc/#'],
  [/^common_02(1[2-8])$/, 'ui/frame/#', -11],
  [/^faqi_100(\d+)$/, 'ui/frame/#', 2],
  [/^headframe_0*(\d+)$/, 'ui/ring/#'],
  // By camp or kind
  [/^common4_160(\d)$/, 'ui/camp/#'],
  [/^common4_16(2[0-3])$/, 'ui/camp/#', -19],
  [/^team_05(\d)$/, 'ui/halo/#', -1],
  [/^common3_10(\d)$/, 'ui/trade/#', 1],
  [/^common3_210(\d)$/, 'ui/trade/#', -2],
  [/^common3_03(\d)$/, 'ui/tag/#', -3],
];

const pictures: Record<string, string> = {
  common_0003: 'ui/mark/plus',
  common_142: 'ui/mark/plus',
  common2_0069: 'ui/mark/fragment',
  common2_0068: 'ui/badge/jade',
  common_034: 'ui/badge/red',
  common_0182: 'ui/badge/gold',
  common_084: 'ui/mark/rise',
  common_085: 'ui/mark/fall',
  common_0048: 'ui/mask/cover',
  common_0049: 'ui/mark/tick',
  common_102: 'ui/mask/cover',
  common_061: 'ui/ground/1',
  common_0005: 'ui/pill/dark',
  common_0013: 'ui/pill/dark',
  common_0169: 'ui/pill/dark',
  common_118: 'ui/tip/dark',
  common_006: 'ui/button/gold',
  common_007: 'ui/button/jade',
  common_014: 'ui/button/gold',
  fengshen_002: 'ui/mark/done',
  fengshen_p001: 'portrait/rat@steel',
  fengshen_p002: 'portrait/bison@jade',
  fengshen_p003: 'portrait/tiger-head@cream',
  fengshen_p004: 'portrait/rabbit@rose',
  fengshen_p005: 'portrait/spiked-dragon-head@blue',
  fengshen_p006: 'portrait/snake@green',
  fengshen_p007: 'portrait/horse-head@red',
  fengshen_p008: 'portrait/ram@gold',
  fengshen_p009: 'portrait/monkey@amber',
  fengshen_p010: 'portrait/rooster@purple',
  fengshen_p011: 'portrait/sitting-dog@sky',
  fengshen_p012: 'portrait/boar@steel',
  activity_001: 'ui/tab/off',
  activity_003: 'ui/tab/on',
  // Heads and tabs of activities
  activity_1001: 'activity/login_003_2',
  activity_1002: 'activity/main_002_1',
  activity_1003: 'activity/main_003_2',
  activity_1004: 'activity/main_003_1',
  activity_1006: 'activity/login_002_2',
  activity_1017: 'activity/login_001_1',
  activity_1309: 'activity/main_001_2',
  activity_2001: 'icon/skill/asian-lantern@red',
  activity_2002: 'icon/skill/swap-bag@gold',
  activity_2003: 'icon/skill/two-coins@gold',
  activity_2004: 'icon/skill/coins-pile@gold',
  activity_2006: 'icon/skill/meditation@jade',
  activity_2017: 'icon/skill/progression@gold',
  activity_2309: 'icon/skill/receive-money@jade',
  loginbg: 'ui/scene/login',
  startup_005: 'ui/scene/login',
  logo_001: 'ui/logo',
  specialequip_0006: 'ui/frame/3',
  specialequip_0005: 'ui/frame/4',
  specialequip_0004: 'ui/frame/5',
  specialequip_0007: 'ui/frame/6',
  specialequip_0021: 'ui/ring/3',
  specialequip_0023: 'ui/ring/4',
  specialequip_0022: 'ui/ring/5',
  specialequip_0020: 'ui/ring/6',
  headframe_wanderer: 'ui/ring/bamboo',
  main_027: 'ui/panel/dark',
  main_029: 'ui/panel/dark',
  train_0005: 'ui/tag/2',
  train_0006: 'ui/tag/4',
  // Entrances of the systems
  main_010: 'plate/rune-stone@4',
  main_011: 'plate/knapsack@5',
  main_015: 'plate/open-treasure-chest@5',
  main_023: 'plate/breastplate@3',
  main_028: 'plate/yin-yang@4',
  main_037: 'plate/two-coins@7',
  main_3001: 'plate/two-coins@7',
  main_3002: 'plate/present@6',
  main_3003: 'plate/ringing-bell@6',
  main_4001: 'plate/trophy-cup@5',
  main_4002: 'plate/present@6',
  main_4003: 'plate/scroll-unfurled@5',
  main_4004: 'plate/three-friends@2',
  main_4005: 'plate/film-projector@3',
  train_0010: 'plate/feathered-wing@3',
  train_0011: 'plate/horse-head@5',
  train_0012: 'plate/spell-book@4',
  train_0013: 'plate/fox-head@2',
  train_0014: 'plate/meditation@4',
  train_0015: 'plate/robe@6',
  train_0016: 'plate/sword-smithing@3',
};

/** The path of the picture behind a numbered frame name; qualities above the last look like the last. */
export function framePicture(path: string): string | undefined {
  const name = nameOf(path);
  if (pictures[name]) return pictures[name];
  for (const [pattern, picture, offset = 0] of rules) {
    const found = pattern.exec(name);
    if (found) return picture.replace('#', String(Math.min(8, Math.max(1, Number(found[1]) + offset))));
  }
}
