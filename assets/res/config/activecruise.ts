import { INSTRUMENT_LOT, JUNIOR_ORDER } from '#data/goods';
import { numbered, table } from './balance/table';

/** The journey's chapters: four in the land of each chapter of the main line. */
const names = [
  ['青萍州', '云梦州', '芦溪州', '莲津州'],
  ['落雁州', '丹枫州', '栖霞州', '枕松州'],
  ['寒潭州', '听雪州', '雁门州', '玉关州'],
  ['赤焰州', '朱陵州', '熔金州', '炎崖州'],
  ['荒冢州', '残碑州', '野狐州', '长夜州'],
  ['云渺州', '鹤鸣州', '浮霞州', '瑶台州'],
  ['玄冰州', '沉璧州', '龙眠州', '北溟州'],
  ['雷泽州', '惊蛰州', '夔鼓州', '紫电州'],
  ['幽冥州', '忘川州', '彼岸州', '酆都州'],
  ['昆仑州', '玄圃州', '天阙州', '太初州'],
];

/** What the player finds on the way, each only once, and what he gets for beating the chapter's lord. */
const road = [
  [INSTRUMENT_LOT, 2],
  [JUNIOR_ORDER, 1],
];
const lord = [
  [INSTRUMENT_LOT, 3],
  [JUNIOR_ORDER, 1],
];

const goods = (id: string, number: string, list: number[][]) => ({
  ...numbered(id, list, ([one]) => one),
  ...numbered(number, list, ([, many]) => many),
});

export default table(
  {
    int: 'Id level rareReward1..4 itemNum1..4 percentNum bossRewardId1..4 rewardNum1..4',
    number: 'time',
    string: 'mapFile music name battleRes bossRes',
    intarray: 'rewardId',
  },
  () =>
    names.flat().map((name, i) => {
      const land = 1 + Math.floor(i / 4);
      return {
        ...{ Id: i + 1, name, bossRes: `headshot_${1000 + land}`, rewardId: [2_003_000 + land] },
        ...{ mapFile: `gather_map_xunyou${land}_1`, music: `zhandou${land}`, time: 60, level: 31_001 + i },
        // Points that the chapter takes: a little more than a day for the first one, a week for the last.
        percentNum: 233 + 33 * i,
        ...goods('rareReward', 'itemNum', road),
        ...goods('bossRewardId', 'rewardNum', lord),
      };
    }),
);
