import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { GOLD, GRADE_STONE, INSTRUMENT_LOT, KIN_BLOOD } from '#data/goods';
import { objectKinds } from '#data/records/objectkinds';
import { endRole } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { readColumns } from '#data/tables/columns';
import { registered } from '#data/tables/tables';
import { bundles, loadsSettled } from '#engine/bundle';
import { texts } from '#engine/prefab';
import { wallTime } from '#engine/time/scheduler';
import { AssetType, resmanager } from '#startup/resmanager';
import '#startup/bundles';

const db = clientdb.instance;

/** Small tables in place of the shipped ones. */
const fixtures: Record<string, unknown> = {
  configtextnode: [
    ['int', 'string'],
    ['ID', 'value'],
    [700001, '剑\\n诀'],
    [700002, ''],
    [700003, 100],
  ],
  pet: [
    ['int', 'string', 'int', 'int', 'int'],
    ['ID', 'name', 'quality', 'skill', 'skill1'],
    [10001, '700001', 6, 1, 2],
    [10002, '700002', 5, 1, 2],
  ],
  equip: [
    ['int', 'string'],
    ['ID', 'name'],
    [30007, '木剑'],
  ],
  effecttype: [
    ['int', 'string', 'int', 'int'],
    ['ID', 'name', 'descPercent', 'factor'],
    [1001, '闪避率', 1, 3],
  ],
  mapdata: [
    ['int', 'int', 'intarray', 'intarray', 'intarray'],
    ['ID', 'type', 'boxRewardShowIcon', 'circleRewardShowIcon', 'circleRewardShowCount'],
    [101, 1, [GOLD], [1, 2, 3, 4], [1, 1, 1, 1]],
    [102, 1, [], [1, 2], [1, 1]],
    [103, 2, [], [1, 2], [1, 1]],
  ],
  mountsheart: [
    ['int', 'int', 'int', 'int', 'int', 'int'],
    ['ID', 'point', 'isGrade', 'lv', 'costItem1', 'costNum1'],
    [1, 1, 1, 1, KIN_BLOOD, 10],
    [2, 1, 1, 2, KIN_BLOOD, 20],
    [3, 1, 2, 0, KIN_BLOOD, 30],
  ],
  fashion: [
    ['int', 'string'],
    ['ID', 'name'],
    [191101, '青衫'],
  ],
  fashionsuit: [
    ['int', 'int', 'int', 'int'],
    ['ID', 'needFashionId1', 'needFashionId2', 'needFashionId3'],
    [1001, 5, 191101, 0],
  ],
  buff: [
    ['int', 'int', 'int', 'intarray', 'int'],
    ['buffID', 'buffType', 'level', 'effectID', 'time'],
    [0, 0, 1, [1], 1],
    [7, 2, 0, [], 0],
    [0, 0, 1, [1], 5000],
    [0, 0, 2, [1, 2], 6000],
    [0, 0, 3, null, 7000],
  ],
  effect: [
    ['int', 'int', 'string'],
    ['effectID', 'groupID', 'param1'],
    [0, 15, ''],
    [1, 0, '100'],
    [2, 0, '200'],
  ],
  draw: [
    ['int', 'int', 'int', 'int'],
    ['ID', 'drawType', 'maxLv', 'shop'],
    [1, 1, 60, 1],
    [2, 1, 20, 1],
    [3, 1, 40, 1],
    [4, 2, 40, 2],
  ],
  equipquality: [
    ['int', 'int', 'int', 'int', 'int', 'int'],
    ['ID', 'equipType', 'qualityLv', 'qualityStage', 'costId1', 'costNum110'],
    [1, 1, 0, 1, 0, 0],
    [2, 1, 1, 1, GRADE_STONE, 3],
  ],
  monster05: [
    ['int', 'int'],
    ['ID', 'hp'],
    [5000001, 80],
  ],
  monster19: [
    ['int', 'int'],
    ['ID', 'hp'],
    [19000001, 90],
  ],
};
bundles.define(
  'fixtures',
  Object.fromEntries(
    Object.entries(fixtures).map(([name, data]) => [
      `/assets/fixtures/config/${name}.json`,
      async () => ({ default: data }),
    ]),
  ),
  false,
);

const steps: string[] = [];
/** Whether a table that is made from two files was complete when its loading was reported. */
let wasWhole: boolean | undefined;

beforeAll(async () => {
  for (const name of ['res', 'fixtures']) resmanager.instance.loadBundle(name, () => {});
  await loadsSettled();
  for (const path of ['config/textnode', 'config/configtextnode']) {
    resmanager.instance.loadResource(AssetType.JsonAsset, path);
  }
  await loadsSettled();
  db.loadTextNode();
  db.loadConfigTextNode();
});

beforeEach(async () => {
  steps.length = 0;
  db.initConfigCache();
  db.loadConfig(null, (position) => {
    steps.push(position);
    if (registered[Number(position)] === 'fashionsuit') wasWhole ??= db.getData('fashion') !== null;
  });
  await loadsSettled();
});

afterEach(() => vi.restoreAllMocks());

test('a columnar file becomes rows by their key', () => {
  const head = [
    ['int', 'string', 'string'],
    ['Id', 'a', 'b'],
  ];
  const text = (id: number) => (id === 5 ? 'five' : undefined);
  expect(readColumns([...head, [2, '5', 'x'], [1, '0', ' 5'], [2, 'z', '6'], [null, 'a', 'b']], '', text)).toEqual({
    1: { Id: 1, a: '0', b: 'five' },
    2: { Id: 2, a: 'z', b: '6' },
  });
  expect(
    readColumns(
      [
        ['string', 'string'],
        ['index', 'b'],
        ['5', '5'],
      ],
      '',
      text,
    ),
  ).toEqual({ 0: { index: 'five', b: '5' } });
  expect(
    readColumns(
      [
        ['stringarray', 'string'],
        ['list', 'id'],
        [['146+1', '5'], 'k'],
      ],
      'id',
      text,
    ),
  ).toEqual({ k: { list: ['146+1', '5'], id: 'k' } });
});

test('every registered table reports its step, and the texts of cells are filled in', () => {
  expect(new Set(steps)).toEqual(new Set(registered.map((_, i) => `${i}`)));
  expect(wasWhole).toBe(true);
  expect(db.getPet()?.[10001].name).toBe('剑\n诀');
  expect(db.getPet()?.[10002].name).toBe('700002');
  expect(db.getMaxRoleLevel()).toBeGreaterThan(50);
});

test('tables are regrouped for their readers', () => {
  expect(db.getMapRewardTab()).toEqual({ 101: db.getMapDataConfig()?.[101] });
  expect(db.getData('mountshearttotal')).toEqual({ 1: { 1: 2, 2: 0 } });
  expect([1001, 1002, 2000].map((code) => db.getRidePointNextLv('mountsheart', 0, code))).toEqual([1002, 2000, -1]);
  expect(db.getRidePointCost('mountsheart', 0, 1002)).toEqual([{ itemId: KIN_BLOOD, need: 30 }]);
  expect(db.getData('fashion')?.[191101].suitId).toBe(1001);
  expect(db.getData('equipquality_stagenum')).toEqual({ 1: { 1: 2 } });
  expect(db.getEquipQualityCost(1, 0, 10)).toEqual([{ itemId: GRADE_STONE, need: 3 }]);
  expect(db.getData('equipqualityTemp')).toBeNull();
});

test('a buff holds its levels, each with its effects', () => {
  expect(Object.keys(db.getData('buff')!)).toEqual(['7']);
  const level = db.getBuffData(7, 2)!;
  expect([level.buffType, level.time, level.effect[2].groupID, level.effect[2].param1]).toEqual([2, 6000, 15, '200']);
});

test('the draws in force follow the role level', () => {
  const shown = (level: number, shop?: number) => db.getMarketDrawCfgByLv(level, shop).map((row) => row.ID);
  expect([shown(20), shown(35), shown(70), shown(35, 2)]).toEqual([[2], [3], [1], [4]]);
});

test('interface texts: places, percent signs, unknown ids', () => {
  expect(db.getTextByID(104043, 30)).toBe('等级达到30级开启');
  expect(db.getTextByID(104043)).toBe('等级达到{0}级开启');
  expect(texts.of(104043)).toBe('等级达到{0}级开启');
  expect(db.getTextByID(999)).toBe('999');
  expect([db.getState(3, 2, 4), db.getState(13, 0, 0)]).toEqual(['筑基中期四重', '聚气']);
  expect(db.getAttrStr(1001, 150)).toBe('闪避率  + 1.5%');
  expect(db.getAttrStr(77, 150, ':')).toBe('77:150');
  expect(db.getConfigTextByID(700003)).toBe('100');
});

test('row copies belong to the caller', () => {
  const copy = db.getBaseVoById('mapdata', 101)!;
  copy.circleRewardShowIcon.push(9);
  expect(db.getBaseVoById('mapdata', 101)?.circleRewardShowIcon).toHaveLength(4);
  expect(db.getBaseVoById('mountshearttotal', 1, 2)).toBeNull();
  expect(db.getBaseVoById('no', 1)).toBeNull();
});

test('objects of every kind are found by their id; owners of kinds add theirs', () => {
  expect(db.getBaseDataByID(50007)).toEqual({ baseData: { ID: 30007, name: '木剑' }, types: 5 });
  expect(db.getBaseDataByID(110005)).toEqual({ baseData: null, types: 11 });
  expect(db.getDataByID(GOLD)).toBeNull();

  let count = 3;
  const record = {
    getBase: () => ({}),
    getCount: () => count,
    setCount: (n: number) => {
      count = n;
    },
  };
  objectKinds.set(4, { record: () => record });
  objectKinds.set(11, { row: () => ({ name: '灵狐' }) });
  ask.roleVo = () => ({ level: 1, gold: 88, diamond: 0, payDiamond: 0, hp: 0, exp: 0 });
  expect(db.getDataByID(40001)?.getCount()).toBe(3);
  expect(db.getDataByID(GOLD)?.getCount()).toBe(88);
  expect(db.getBaseDataByID(110005).baseData.name).toBe('灵狐');
});

test('event rewards are shown while they run, and once', () => {
  const start = Date.parse('2027-01-05T12:00+08:00') / 1000;
  let now = start;
  ask.serverTime = () => now;
  const pass = (seconds: number) => {
    now += seconds;
    wallTime.advance(seconds);
  };
  const reward = {
    id: 1,
    type: 1,
    param: [0, 1],
    ObjId: [INSTRUMENT_LOT],
    ObjNum: [5],
    startTime: '20270105120000',
    endTime: '20270105120200',
  };
  const icons = () => [101, 102, 103].map((id) => db.getMapDataConfig()![id].circleRewardShowIcon);
  const usual = icons();
  db.setExtReward([reward, { ...reward, ObjId: [41006], startTime: '20270105120500', endTime: '20270105130000' }]);
  db.setExtReward([reward, { ...reward, ObjId: [41006], startTime: '20270105120500', endTime: '20270105130000' }]);
  expect(icons()).toEqual([
    [1, 2, 3, INSTRUMENT_LOT],
    [1, 2, INSTRUMENT_LOT],
    [1, 2],
  ]);
  pass(120);
  expect(icons()).toEqual(usual);
  pass(180);
  expect(icons()[1]).toEqual([1, 2, 41006]);
  endRole();
  expect(icons()).toEqual(usual);

  // A table that the server sends meanwhile shows the extra rewards, too, and stays when they end.
  db.setExtReward([{ ...reward, endTime: '20270105130000' }]);
  const sent = { ...db.getMapDataConfig()![102], circleRewardShowIcon: [7], circleRewardShowCount: [1] };
  db.setServerCfg({ mapdata: { ...db.getMapDataConfig(), 102: sent } });
  expect(icons()[1]).toEqual([7, INSTRUMENT_LOT]);
  pass(3600);
  expect(icons()[1]).toEqual([7]);
});

test('a monster table stays for everybody who asked for it', async () => {
  expect(db.getMonsterDataById(5000001)).toBeNull();
  const done = vi.fn();
  db.addMonsterConfig([5, 19], done);
  db.addMonsterConfig([19], done);
  await loadsSettled();
  db.addMonsterConfig([], done);
  db.addMonsterConfig([5], done);
  expect(done).toHaveBeenCalledTimes(4);
  expect([db.getMonsterDataById(5000001)?.hp, db.getMonsterDataById(19000001)?.hp]).toEqual([80, 90]);
});

test('server tables last as long as the role', () => {
  db.setServerCfg({ giftPack: [{ ID: '12', cost: 1 }] });
  expect(db.getGiftRewardByGiftPack(12)).toMatchObject({ cost: 1 });
  endRole();
  expect(db.getGiftRewardByGiftPack(12)).toBeNull();
});

test('links hear of the background before the screens', () => {
  const heard: unknown[] = [];
  db.links.push((foreground) => heard.push(foreground));
  eventmanager.getInstance().on(UI_EVT.ON_ENTER_BACKGROUND, () => heard.push('event'), heard);
  db.onEnterBackground();
  db.onEnterForeground();
  expect(heard).toEqual([false, 'event', true]);
});
