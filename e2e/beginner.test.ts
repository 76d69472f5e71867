import { expect, test } from 'vitest';
import { inBrowser, photograph } from './browser';
import { Hand } from './hand';

const HOUR = 3600;
/** The most seconds that a stage takes, and those that are played at once. */
const [LONGEST, STEP] = [400, 40];

inBrowser('a beginner', ({ open }) => {
  test('follows the first five tasks from the idle map to their rewards', async () => {
    const page = await open('?play=neo', { width: 720, height: 1280 });
    const hand = new Hand(page);
    const picture = (name: string) => photograph(page, `beginner/${name}`);
    const title = async () => (await hand.find('node_newbietask/text_desc')).text;
    /** Opens the task and presses the button that leads to it. */
    const go = async (name: string) => {
      await expect.poll(title).toBe(name);
      await hand.press('node_newbietask');
      await hand.find('newbietaskTip');
      await hand.pass(0.6);
      await picture(name);
      await hand.press('btn_go');
    };
    const claim = async () => {
      await hand.closePopups();
      await hand.press('node_newbietask');
      await hand.find('getrewardtip');
      await hand.closePopups();
    };
    const win = async () => {
      await hand.press('node_battle');
      await hand.find('role_model');
      let isOver = false;
      for (let time = 0; time < LONGEST && !isOver; time += STEP) {
        ({ isOver } = await hand.fight(STEP));
      }
      await hand.find('gameover/goods');
      await hand.pass(1);
      await page.mouse.click(4, 250);
      await hand.find('onhookview');
    };
    const home = async () => {
      await hand.closePopups();
      await hand.press('btn_return');
      await hand.find('onhookview');
    };

    await go('通关1-1');
    await hand.pass(0.6);
    await picture('finger');
    await win();
    await claim();

    await go('修炼境界');
    await hand.press('btn_lv_1');
    await home();
    await claim();

    await go('收取游历所得');
    await hand.control('moveClock', HOUR);
    await hand.press('btn_hook');
    await hand.press('btn_reward');
    await claim();

    await go('快速游历');
    await hand.press('btn_hook');
    await hand.press('btn_speed');
    await claim();

    await go('抽取法器');
    await hand.press('btn_10');
    await hand.press('btn_close');
    await home();
    await claim();
    expect(await title()).toBe('激活法器');
    await picture('after');
  });
});
