import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { DIAMOND, KNIGHT_COIN } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { instantiate } from '#engine/prefab';
import { find, middle, press, showScene, textOf } from '#engine/testing';
import { touch } from '#engine/touch/touch';
import { features } from '#main/features';
import { battlemanager } from '#modes/formation/battlemanager';
import { ownHero } from '#modes/formation/ownhero';
import { tower } from '#modes/tower/tower';
import { TRIALS, towermanager } from '#modes/tower/towermanager';
import view from '#modes/tower/towerview.prefab';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { baseview } from '#ui/views/baseview';

const towers = towermanager.instance;
const battles = battlemanager.instance;
const floor = (type = TRIALS) => towers.getTowerDB(type).floor;

const client = await startPlayer('climber', 40, 30);

async function open(type: number): Promise<void> {
  showScene(instantiate(view), tipLayers());
  find('towerview')!.getComponent(baseview)!.receive({ type });
  await client.ask(() => {});
  await client.settle(1);
}

/** Begins the fight for the next floor, and returns it. */
async function fight(type = TRIALS) {
  await open(type);
  await client.tap('btn_challenge');
  return client.until(() => battles.getBattleConfig());
}

test('whoever comes to a tower is offered what was unlocked for sale', async () => {
  const offered = vi.spyOn(features, 'offerGifts');
  await open(TRIALS);
  expect(offered).toHaveBeenCalledOnce();
});

test('a fight that was asked for while the last one goes away still begins', async () => {
  battles.battleStart(tower.type, towers.nextFloor(TRIALS)!);
  battles.leave();
  await client.until(() => battles.getBattleConfig());
  battles.leave();
});

test('a floor won pays its box, is swept from then on, and brings the next prize nearer', async () => {
  const [before, coins] = [floor(), countOf(KNIGHT_COIN)];
  const battle = await fight();
  expect(battle).toMatchObject({ enemy: { floor: before + 1 }, fought: { won: true } });
  await client.ask(() => battles.onWin(battle));
  expect(client.popups.at(-1)).toMatchObject([
    'prefab/gather/tips/gameover',
    { isWon: true, next: { words: '下一层' } },
  ]);
  battles.leave();
  expect([floor(), countOf(KNIGHT_COIN)]).toEqual([before + 1, coins + 100]);

  await open(TRIALS);
  expect([textOf('text_foot'), textOf('tries_sweeps/text_left')]).toEqual([`扫荡第${before + 1}层`, '2']);
  await client.tap('btn_sweeps');
  await open(TRIALS);
  await client.tap('btn_sweeps');
  expect([countOf(KNIGHT_COIN), textOf('tries_sweeps/text_left')]).toEqual([coins + 400, '0']);
  // The next press offers one for sale.
  await open(TRIALS);
  const offer = vi.spyOn(tipsmanager.instance, 'showBuyTip').mockImplementation((sale) => void sale.send(1));
  const crystals = countOf(DIAMOND);
  await client.tap('btn_sweeps');
  expect([offer.mock.calls.length, countOf(DIAMOND)]).toEqual([1, crystals - 50]);
  expect(textOf('tries_sweeps/text_left')).toBe('1');
});

test('a special reward is taken once; the string then counts to the next one', async () => {
  const [first, second] = towers.prizesLeft(TRIALS);
  await open(TRIALS);
  expect([textOf('text_nextlay'), towers.isCanGetReward(TRIALS)]).toEqual([`/${first.floor}层`, true]);
  await client.ask(() => Server.Tower.reward(TRIALS, first.floor));
  await client.settle();
  expect(textOf('text_nextlay')).toBe(`/${second.floor}层`);
  const above = towers.prizeAbove(TRIALS, floor())!;
  const [again, early] = [first, above].map((one) => () => Server.Tower.reward(TRIALS, one.floor));
  const owned = countOf(first.specialReward1);
  await client.ask(again);
  await client.ask(early);
  expect(countOf(first.specialReward1)).toBe(owned);
});

test('who loses keeps his tries, and the servers hear nothing; who leaves may begin anew', async () => {
  const record = towers.getTowerDB(TRIALS);
  const tell = (floor: number) =>
    client.ask(() => client.servers.control.push('climber', 'Tower', 'onUpdateTowerDB', { 1: { ...record, floor } }));
  await tell(150);
  const lost = await fight();
  expect(lost.fought.won).toBe(false);
  battles.onFail(lost);
  expect(client.popups.at(-1)![0]).toBe('prefab/battle/failtip');
  battles.leave();
  await tell(record.floor);
  const left = await fight();
  battles.leave();
  // The player has left this battle: a victory doesn't count any more.
  await client.ask(() => battles.onWin(left));
  expect(towers.getTowerDB(TRIALS)).toEqual(record);
});

test('a victory whose answer is lost with the link counts once', async () => {
  const [before, coins] = [floor(), countOf(KNIGHT_COIN)];
  const battle = await fight();
  const { parseResponse } = csdefmanager.instance;
  csdefmanager.instance.parseResponse = () => {};
  await client.ask(() => battles.onWin(battle));
  expect(floor()).toBe(before);
  csdefmanager.instance.parseResponse = parseResponse;
  await client.cutLink();
  expect([floor(), countOf(KNIGHT_COIN)]).toEqual([before + 1, coins + 100]);
  battles.leave();
});

test('the hero stands in a tower of the realms where his player puts him', async () => {
  const WU = 4;
  await client.ask(() => Server.Tower.query());
  await open(WU);
  const place = () => tower.ours!(ownHero(), towers.nextFloor(WU)!)[0][0].battlePos;
  expect(place()).toBe(2);
  await client.tap('btn_formation');
  const from = middle(find('formationcell')!);
  const to = middle(find('node_places')!.children[4]);
  touch.start(1, from.x, from.y);
  touch.move(1, to.x + 20, to.y + 30);
  touch.end(1, to.x + 20, to.y + 30);
  await client.settle();
  press('btn_close');
  expect(place()).toBe(5);
  await client.ask(() => Server.Tower.query());
  expect(place()).toBe(5);
});

test('a tower of the realms opens on its days, for three floors', async () => {
  const WEI = 2;
  const untilItIs = async (isOpen: boolean) => {
    while (towers.isOpenToday(WEI) !== isOpen) await client.pass(DAY);
  };
  await untilItIs(false);
  await open(WEI);
  await client.tap('btn_challenge');
  expect([client.says.at(-1), battles.getBattleConfig()]).toEqual(['周一、周四、周日开放', undefined]);
  // After a victory past midnight no next floor is offered either.
  expect(tower.next!(towers.nextFloor(WEI)!)).toBeUndefined();
  await untilItIs(true);
  const before = floor(WEI);
  for (let won = 1; won <= 3; won++) {
    const battle = await fight(WEI);
    await client.ask(() => battles.onWin(battle));
    battles.leave();
  }
  expect(floor(WEI)).toBe(before + 3);
  await open(WEI);
  await client.tap('btn_challenge');
  expect([client.says.at(-1), battles.getBattleConfig()]).toEqual(['今日挑战次数已用完', undefined]);
});
