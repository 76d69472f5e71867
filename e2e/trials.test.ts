import { expect, test } from 'vitest';
import { beginOf, dayOf } from '#data/tools/calendar';
import { inBrowser } from './browser';
import { Hand } from './hand';

inBrowser('the modes of the trials', ({ open }) => {
  test('the trials lead to the journey: a press, a city, a find', async () => {
    const hand = new Hand(await open('?play=xun&level=20&stage=10'));
    await hand.comeHome();
    await hand.press('btn_900');
    await hand.press('btn_6200');
    const { text } = await hand.find('tries_points/text_left');
    await hand.press('btn_start');
    await hand.find('getrewardtip');
    expect(parseInt((await hand.find('tries_points/text_left')).text!, 10)).toBe(parseInt(text!, 10) - 1);
  });

  test('the trials lead to the world boss, and he is fought with skills drawn at random', async () => {
    const hand = new Hand(await open('?play=zhu&level=30&stage=20'));
    await hand.comeHome();
    const now = Number(await hand.ask('data/ask', 'ask.serverTime()'));
    await hand.control('moveClock', beginOf(dayOf(now) + 1) + 12 * 3600 - now);
    await hand.press('btn_900');
    await hand.press('btn_1600');
    await hand.press('worldbossview/btn_battle');
    await hand.press('randomskillstip/btn_go');
    await hand.find('worldbosshud/text_damage');
  });

  test('two players meet before a boss, and each sees the other one fight', async () => {
    const [leader, mate] = await Promise.all(
      ['jia', 'yi'].map(async (name) => {
        const hand = new Hand(await open(`?play=${name}&level=20&stage=10`));
        await hand.comeHome();
        await hand.press('btn_900');
        await hand.press('btn_2400');
        await hand.find('seat_1');
        return hand;
      }),
    );
    const idOf = (hand: Hand) => hand.ask('main/player/playerdata', 'playerdata.instance.getRoleID()');
    await leader.ask('net/link/csdefmanager', `Server.MatchRecruit.callRecruit(20001, 2, [${await idOf(mate)}])`);
    await mate.press('btn_invited');
    await mate.press('matchlist/action_row/btn_action');
    await mate.find('btn_urge');
    await leader.press('btn_start');
    await mate.find('gatherview');
    const battle = 'gathermanager.instance.battle';
    const ask = (hand: Hand, question: string) => hand.ask('battle/entry/gathermanager', question);
    await leader.find('gatherview');
    await ask(leader, `${battle}.joystick.isOpen = true`);
    const seen = `${battle}?.rolesystem.getRoleByID(${await idOf(leader)})?.x ?? 0`;
    await expect.poll(() => ask(mate, seen)).toBeGreaterThan(200);
  });
});
