import { expect, test } from 'vitest';
import { EXPERIENCE } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { inBrowser, photograph } from './browser';
import { Hand } from './hand';

const ACCOUNT = 'mo';
/** On a page of 720 by 1280: the buttons of the first mission and of the first row of the week, and the week's tabs. */
const [MISSION, ROW] = [
  [591, 480],
  [591, 690],
] as const;
const tab = (page: number) => [97 + 142 * page, 553] as const;

inBrowser('events', ({ open }) => {
  test('a new player’s day: every box of the missions, the first week, a merchant; then comes tomorrow, and a wheel', async () => {
    const page = await open('?play=earlybird', { width: 720, height: 1280 });
    const hand = new Hand(page);
    await hand.find('onhookview');
    const picture = (name: string) => photograph(page, `events/${name}`);
    const text = async (name: string) => (await hand.find(name)).text;
    const soon = (name: string) => expect.poll(() => text(name));
    const enter = async () => {
      await page.goto(new URL(`?play=${ACCOUNT}`, page.url()).href);
      await hand.comeHome();
    };
    /** Other tests play these things: here only the request is sent. */
    const play = (request: string) => hand.ask('net/link/csdefmanager', `Server.${request}`);
    const collect = async () => {
      await hand.control('moveClock', 60);
      await play('Onhook.hookAward()');
    };
    const accept = async () => {
      await hand.find('getrewardtip');
      for (; await hand.look('getrewardtip'); await hand.pass(0.3)) await page.mouse.click(4, 400);
    };
    /** Claims rows from the top of the list, where those that can be claimed are. */
    const claimAll = async (first: readonly [number, number]) => {
      await hand.find('btn_draw');
      // The list may be redrawn at this moment.
      for (let looks = 0; looks < 5; looks++, await hand.pass(0.2)) {
        for (; await hand.look('btn_draw'); await accept(), looks = 0) await hand.touch(...first);
      }
    };

    // A day that has just begun.
    const now = Date.now() / 1000 + DAY / 3;
    await hand.control('moveClock', DAY - (Math.floor(now) % DAY) + 60);
    await enter();
    await hand.control('give', ACCOUNT, EXPERIENCE, 10_000);
    await collect();
    await enter();
    await collect();
    for (const stage of [1, 2, 3, 4, 5, 6]) {
      await play(`MainLine.callStart(${stage})`);
      await hand.control('playOn', 90);
      await play(`MainLine.callSettlement(${stage}, 10000, 1, 9)`);
    }
    for (const request of ['Onhook.speedAward()', 'AwardCenter.oneTakeAward()', 'Faqi.gachaPull(-1, 10)']) {
      await play(request);
    }
    await play('Equip.enhance(1, 10)');
    await play('Animal.catch(1)');
    await enter();

    await hand.open('btn_1900', 'taskmainview');
    await claimAll(MISSION);
    await picture('missions');
    // The button of an open mission leads to where it is done.
    await hand.touch(...MISSION);
    await hand.press('btn_lv_1');
    for (let i = 0; i < 4; i++) await hand.press('btn_break');
    await hand.press('btn_return');
    await hand.open('btn_1900', 'taskmainview');
    await claimAll(MISSION);
    await soon('text_score').toBe('100');
    for (const box of [1, 2, 3, 4]) {
      await hand.press(`box_${box}`);
      await hand.press('btn_reward');
      await accept();
      await hand.find(`box_${box}/node_tick`);
    }
    await picture('boxes');
    await hand.press('btn_close');
    // New levels open popups.
    await hand.closePopups();

    await hand.open('btn_103', 'sevendayview');
    for (const day of [0, 1, 2]) {
      await hand.find('sevendayview');
      await hand.touch(...tab(day));
      await claimAll(ROW);
    }
    await picture('week');
    await hand.touch(...tab(3));
    await hand.pass(0.5);
    await hand.touch(...ROW);
    await accept();
    await picture('offers');

    await hand.press('btn_return');

    // The merchant.
    await hand.drag([660, 440], [660, 200]);
    await hand.open('btn_evt', 'mysterytip/btn_buy');
    await hand.press('mysterytip/btn_buy');
    await picture('merchant');
    await accept();
    await hand.closePopups();

    await hand.drag([660, 240], [660, 480]);
    await hand.open('btn_103', 'sevendayview');
    await hand.find('btn_day_2/node_lock');
    await hand.control('moveClock', DAY);
    await expect.poll(() => hand.look('btn_day_2/node_lock')).toBe(null);
    await hand.press('btn_day_2');
    await hand.touch(...tab(0));
    await claimAll(ROW);
    await picture('tomorrow');
    await hand.press('btn_return');

    await hand.open('btn_1900', 'taskmainview');
    await soon('text_score').toBe('0');
    await hand.press('btn_close');

    // The wheel comes in the second week.
    await hand.control('moveClock', 6 * DAY);
    await hand.closePopups();
    for (const _ of 'ab') await hand.drag([660, 460], [660, 180]);
    await hand.open('btn_224', 'btn_turn');
    await hand.press('btn_turn');
    await accept();
    await soon('turnrewardtip/text_bar').toBe('1/16');
    await picture('wheel');
  });
});
