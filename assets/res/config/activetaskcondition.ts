import { numbered, table } from './balance/table';

/** Each digit is the least quality of one hero in the team. Some of these teams guard the secret realms. */
const teams = '33 333 43 44 433 443 444 54 544 55 554 555 65 655 665 666'.split(' ');

const names = ['', '白色', '绿色', '蓝色', '紫色', '橙色', '红色'];
const ANY_CAMP = 4;

export default table({ int: 'ID needRace1..4 needQuality1..4 qualityNum1..4', string: 'desc' }, () =>
  teams.map((team, i) => {
    const people = [...team].map(Number);
    const needs = [...new Set(people)].map((quality) => ({
      quality,
      count: people.filter((one) => one === quality).length,
    }));
    return {
      ID: i + 1,
      ...numbered('needRace', people, () => ANY_CAMP),
      ...numbered('needQuality', needs, ({ quality }) => quality),
      ...numbered('qualityNum', needs, ({ count }) => count),
      desc: `${needs.map(({ quality, count }) => `${count}位${names[quality]}`).join('、')}或更高品质的武将`,
    };
  }),
);
