import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { addBattleMode, battleMode } from '#battle/entry/battlemode';
import { gathermanager } from '#battle/entry/gathermanager';
import { mainLine } from '#battle/mainline/mainline';
import { arsenal } from '#battle/picks/arsenal';
import { gatherskillpool } from '#battle/picks/gatherskillpool';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { startClient } from '#channel/testclient';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { INSTRUMENT_ESSENCE, INSTRUMENT_LOT } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { loadsSettled } from '#engine/bundle';
import { faqimanager } from '#growth/instruments/faqimanager';
import { starring } from '#growth/instruments/growing';
import { showSkill } from '#growth/instruments/showskill';
import { petmanager } from '#heroes/hero/petmanager';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const instruments = faqimanager.instance;
/** A battle mode that only exists in these tests. */
const TRIED = 77;
const told: string[] = [];

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, { showGetRewardTip: vi.fn() });
  const { FQ_STATE_UPDATE, FQ_POS_UPDATE, FQ_STARUP_UPDATE, FQ_DRAW } = NET_EVT;
  const events = [FQ_STATE_UPDATE, FQ_POS_UPDATE, FQ_STARUP_UPDATE, FQ_DRAW];
  for (const event of [...events, UI_EVT.FAQI_SELINDEX_UPDATE, UI_EVT.FAQI_CARDPOOLLV_UPDATE]) {
    eventmanager.getInstance().on(event, () => told.push(event), told);
  }
});
beforeEach(() => client.enter());

const placed = (kind: number) => Object.values(instruments.getFaQiByType(kind));
/** The events that a request raises, in order. */
async function raised(send: () => void): Promise<string[]> {
  told.length = 0;
  await client.ask(send);
  return [...told];
}

test('a new account has its first instruments in place, and with them five skills for a battle', () => {
  const { instruments: pool } = arsenal;
  expect([1, 2].map(placed)).toEqual([
    [233001, 233002, 233003],
    [233004, 233005],
  ]);
  const skills = [...placed(1), ...placed(2)].map((id) => pool!.getFaqiData(id).curSkillId);
  expect(skills).toEqual([10111, 12211, 13011, 20111, 20411]);
  expect([3, 4].map((slot) => pool!.getFaQiSlotIsUnlock(1, slot))).toEqual([true, false]);
  expect([pool!.getGuideLv(1001), pool!.getGuideLv(1002), pool!.getGuideLv(9)]).toEqual([0, -1, -1]);
});

test('draws bring progress, a full one opens an instrument, and all its members lift a group of the handbook', async () => {
  const power = petmanager.instance.getTeamFightPoint();
  const tickets = countOf(INSTRUMENT_LOT);
  expect(instruments.isDrawRed()).toBe(true);
  expect(await raised(() => Server.Faqi.gachaPull(-1, 10))).toEqual(['FQ_DRAW']);
  expect([countOf(INSTRUMENT_LOT), instruments.cardPoolProg]).toEqual([tickets - 10, 10]);
  expect(await client.ask(() => Server.Faqi.gachaPull(-1, 30))).toEqual([text(203003)]);
  expect(await client.ask(() => Server.Faqi.gachaPull(-1, 10))).toEqual([text(433028)]);

  for (const id of [234001, 234002, 234003, 234004, 234005]) await client.give(id, 1);
  expect([instruments.getFaqiData(234005).star, instruments.isCanStarUpRed()]).toEqual([-1, true]);
  expect(await raised(() => Server.Faqi.starUp(234005))).toEqual(['FQ_STARUP_UPDATE']);
  expect(instruments.getGuideLv(1002)).toBe(-1);
  await client.ask(() => Server.Faqi.oneClickStarUp());
  expect([instruments.getGuideLv(1002), instruments.isCanStarUpRed()]).toEqual([0, false]);
  expect(petmanager.instance.getTeamFightPoint()).toBeGreaterThan(power + 100 * 323);
  expect(await client.ask(() => Server.Faqi.starUp(234005))).toEqual([text(433026)]);

  expect(instruments.isGuideCanGet()).toBe(true);
  await client.ask(() => [1001, 1002].map((group) => Server.Faqi.takeNextGuideReward(group)));
  expect([instruments.getGuideRewardIndex(1002), instruments.isGuideCanGet()]).toEqual([0, false]);
  expect(await client.ask(() => Server.Faqi.takeNextGuideReward(1002))).toEqual([text(433027)]);
});

test('a full instrument turns into essence, and so many draws bring what is promised', async () => {
  await client.give(233001, 700);
  await client.ask(() => Server.Faqi.starUp(233001));
  const { star, prog, nextStarRow, oldStar } = instruments.getFaqiData(233001);
  expect([star, oldStar, nextStarRow]).toEqual([18, 0, undefined]);
  const essence = countOf(INSTRUMENT_ESSENCE);
  await client.give(233001, 2);
  expect([countOf(INSTRUMENT_ESSENCE) - essence, instruments.getFaqiData(233001).prog]).toEqual([60, prog]);
  // Essence buys instruments that the player chooses.
  const { shopType } = clientdb.instance.getShopMainCfgByPageId(SYS_VIEW_ENUM.FAQI)!;
  await client.give(INSTRUMENT_ESSENCE, 3000);
  await client.ask(() => Server.Shop.buy(shopType, 1, 1));
  expect([countOf(INSTRUMENT_ESSENCE) - essence, instruments.getFaqiData(236001).prog]).toEqual([60, 1]);

  await client.give(INSTRUMENT_LOT, 200);
  const rare = () => instruments.getBagList(0).filter(({ quality }) => quality >= 5).length;
  await client.ask(() => Array.from({ length: 10 }, () => Server.Faqi.gachaPull(-1, 10)));
  expect(rare()).toBeGreaterThan(0);
  told.length = 0;
  await client.ask(() => Array.from({ length: 10 }, () => Server.Faqi.gachaPull(-1, 10)));
  expect([instruments.cardPoolLv, told.filter((event) => event === 'FAQI_CARDPOOLLV_UPDATE').length]).toEqual([2, 1]);
});

test('slots take, exchange, move and give back; each plan has its own', async () => {
  const { modifySlot, pickPlan } = Server.Faqi;
  const pos = (id: number) => instruments.getFaqiData(id).pos;
  await client.give(234001, 1);
  expect(await client.ask(() => modifySlot(234001, 1))).toEqual([text(108005)]);
  // An instrument that isn't activated can't fill an empty slot.
  expect(instruments.getUnuseDataByTp(1)).toEqual([]);
  await client.ask(() => Server.Faqi.starUp(234001));
  expect(await raised(() => modifySlot(234001, 2))).toEqual(['FQ_POS_UPDATE', 'FQ_STATE_UPDATE']);
  expect([pos(234001), pos(233002), instruments.getUnuseDataByTp(1).map(({ baseID }) => baseID)]).toEqual([
    2,
    -1,
    [233002],
  ]);
  // When an instrument moves to another slot, it leaves the old one.
  await client.ask(() => modifySlot(234001, 1));
  expect([placed(1), pos(234001), pos(233001)]).toEqual([[234001, 0, 233003], 1, -1]);
  expect(await raised(() => modifySlot(233001, 2))).toEqual(['FQ_STATE_UPDATE']);
  await client.ask(() => modifySlot(233001, 2));
  expect(placed(1)).toEqual([234001, 0, 233003]);
  expect(await client.ask(() => modifySlot(233001, 4))).toEqual([text(203105)]);

  expect(await client.ask(() => pickPlan(2))).toEqual([text(203105)]);
  client.servers.control.outfit(client.player, 30, 20);
  await client.ask(() => {});
  expect(await raised(() => pickPlan(2))).toEqual(['FAQI_SELINDEX_UPDATE']);
  await client.ask(() => modifySlot(placed(1)[0], 1));
  const emptied = placed(1);
  await client.ask(() => pickPlan(1));
  expect([emptied[0], placed(1)[0] > 0]).toEqual([0, true]);
});

test('the first victories open slots; whatever luck has, the first ten draws bring a new skill for each, and every plan has it', async () => {
  expect(instruments.getFaQiByPos(1, 4)).toBe(-1);
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0);
  await client.ask(() => Server.Faqi.gachaPull(-1, 10));
  luck.mockRestore();
  await client.ask(() => Server.Faqi.oneClickStarUp());
  addBattleMode({ ...mainLine, type: TRIED, ownPlan: 'worldBossIndex' });
  instruments.setSkillIndex(TRIED, 4);
  const cards = () => [mainLine, battleMode(TRIED)!].map((mode) => new gatherskillpool(mode).getSkillIDList().length);
  const counts = [cards()];
  for (const stage of [1, 2, 3]) {
    await client.win(stage);
    counts.push(cards());
  }
  expect(counts).toEqual([5, 6, 7, 8].map((count) => [count, count]));
});

test('some battles keep a plan of their own on the device', async () => {
  const { 主线关卡 } = GATHER_BATTLE_TYPE;
  addBattleMode({ ...mainLine, type: TRIED, ownPlan: 'worldBossIndex' });
  expect(instruments.getSkillIndex(TRIED)).toBe(1);
  instruments.setSkillIndex(TRIED, 4);
  expect([TRIED, 主线关卡].map((type) => instruments.getSkillIndex(type))).toEqual([4, 1]);
  await client.ask(() => Server.Faqi.modifySlot(233001, 1));
  expect([TRIED, 主线关卡].map((type) => instruments.getFaQiByType(1, type)[1])).toEqual([233001, 0]);
});

test('a list is leafed through round and round; another role starts with its own', async () => {
  const ids = instruments.getBagList(1).map(({ baseID }) => baseID);
  expect(ids).toEqual([233003, 233002, 233001]);
  expect([instruments.getNextShowFaqi(233001)?.baseID, instruments.getLastShowFaqi(233003)?.baseID]).toEqual([
    233003, 233001,
  ]);
  await client.give(237001, 1);
  await client.enter('somebodyelse');
  expect([instruments.getFaqiData(237001).prog, instruments.getNextShowFaqi(233001)]).toEqual([0, undefined]);
});

test('a skill is tried alone, at its highest level', async () => {
  const start = vi.spyOn(gathermanager.instance, 'onGatherStart').mockResolvedValue();
  showSkill(10113);
  await loadsSettled();
  expect(start.mock.calls[0][0].mapCfg).toMatchObject({ time: 60, skillIDList: [10116], buffList: [] });
});

test('what all stars together promise comes true: several of one instrument, and the groups of the handbook', async () => {
  for (const id of [233001, 233002, 233003, 233004, 233005]) await client.give(id, 12);
  await client.give(234001, 1);
  const before = petmanager.instance.getTeamFightPoint();
  const [{ adds }] = starring();
  const promised = petcalculatemanager.instance.gainOf(adds);
  await client.ask(() => Server.Faqi.oneClickStarUp());
  expect(instruments.getFaqiData(233001).star).toBe(2);
  expect(petmanager.instance.getTeamFightPoint() - before).toBe(promised);
});
