import { beforeAll, expect, test } from 'vitest';
import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';

const db = clientdb.instance;
const star = (awake: number, more: object) => ({
  petId: 10001,
  awake,
  isOpen: 0,
  skill1: 0,
  skill2: 0,
  desc: '',
  ...more,
});

beforeAll(() => {
  // Tables as they come from the server need no files.
  db.setServerCfg({
    pet: { 10001: { ID: 10001, quality: 6, skill: 1, skill1: 2 }, 10002: { ID: 10002, quality: 5 } },
    skillnew: {
      1: { id: 1, descr: '剑' },
      2: { id: 2, descr: '雷' },
      3: { id: 3, descr: '' },
      4: { id: 4, descr: '' },
    },
    petstarlv: {
      1: star(1, { skill1: 3, desc: '剑二', isOpen: 1 }),
      2: star(2, { desc: '攻击提升' }),
      3: star(3, { skill1: 4, desc: '剑三', isOpen: 1 }),
      4: star(4, { skill2: 99, desc: '雷二', isOpen: 1 }),
    },
    petchallenge: {
      1: { pageNum: 1, lockPetID: 10001 },
      2: { pageNum: 1, lockPetID: 10002 },
      3: { pageNum: 1, lockPetID: 5 },
    },
    control: { pet_picture_open1: { value: '30' }, pet_picture_open1_vip: { value: '4' } },
    petlevel: Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((n, i) => [i, { level: n, gold3: n * 10 }])),
  });
});

const hero = (awake: number) => ({ getBase: () => db.getPet()![10001], getAwake: () => awake });

test('a hero shows its skills as its awakenings describe them', () => {
  expect(db.getNeedShowSkillByPetID(hero(0)).map((shown) => shown.skillData?.descr)).toEqual([
    '剑',
    '雷',
    '剑二',
    '剑三',
  ]);
  expect(db.getData('skillnew')?.[3].descr).toBe('');
});

test('the awakening view sets the present skill beside the next', () => {
  const view = (awake: number) => {
    const { skillList, desc } = db.getAwakeViewShowSkillByPetData(hero(awake));
    return [...skillList.map((shown) => shown && (shown.skillData?.descr ?? 'no row')), desc];
  };
  expect(view(0)).toEqual(['剑', '剑二', null]);
  expect(view(1)).toEqual(['剑二', '剑三', '攻击提升']);
  expect(view(3)).toEqual(['雷', 'no row', null]);
});

test('rare heroes are listed from a role or VIP level on', () => {
  const listed = (level: number, vip: number) => {
    ask.roleVo = () => ({ level, gold: 0, diamond: 0, payDiamond: 0, hp: 0, exp: 0 });
    ask.vipLevel = () => vip;
    return db.getPetChallengeList(1).map((row) => row.lockPetID);
  };
  expect([listed(29, 3), listed(30, 0), listed(1, 4)]).toEqual([[10002], [10001, 10002], [10001, 10002]]);
});

test('five levels at once cost their sum, up to the highest level', () => {
  ask.maxPetLevel = () => 7;
  expect([db.getNeedGold(1, 3), db.getNeedGold(1, 3, 5), db.getNeedGold(20, 3)]).toEqual([20, 200, 70]);
});
