import { expect, test } from 'vitest';
import { inBrowser, photograph } from './browser';
import { Hand } from './hand';

const HOUR = 3600;
/** Market, heroes, magic instruments, trials, and back to the idle map. */
const DOORS = [3700, 500, 4800, 900, 5500];
/** One setting of the device, one of the server, one of the role. */
const SWITCHES = ['node_music/btn_1', 'node_other/btn_1', 'node_fight/btn_1'];

const soon = <T>(see: () => Promise<T>, what?: string) => expect.poll(see, { message: what });

inBrowser('at home', ({ open }) => {
  test('a new player looks around, collects, changes settings, and finds all of it again', async () => {
    const page = await open();
    const hand = new Hand(page);
    const text = async (name: string) => (await hand.find(name)).text;
    const gold = () => text('item_43001/text_item');

    let pictures = 0;
    const picture = async (name: string) => {
      await hand.pass(0.6);
      await photograph(page, `home/${++pictures}-${name}`);
    };
    const logIn = async (name?: string) => {
      if (name) await hand.type('edit_name', name);
      await hand.type('edit_password', 'secret');
      await hand.press('btn_login');
      await hand.press('btn_start');
    };
    const openSettings = async () => {
      await hand.press('node_face');
      await hand.press('btn_set');
      await hand.find('settip');
    };
    const settings = () => Promise.all(SWITCHES.map(async (name) => !!(await hand.look(`${name}/img_show_1`))));
    /** Touches beside popups until all are closed. */
    const closePopups = async () => {
      for (; await hand.look('mask'); await hand.pass(0.1)) await page.mouse.click(4, 250);
    };

    await logIn('yun');
    await hand.press('btn_girl');
    await hand.type('input_name', '云外鹤');
    await picture('role');
    // Goes to the idle map at once: another test plays the first battle.
    await hand.ask('main/features', 'features.startStage = () => false');
    await hand.press('btn_confirm');
    await soon(() => text('node_top/text_name')).toBe('云外鹤');
    await picture('main');

    // A message may come and go between two looks.
    const told = "'ADD_TIP', ({ rootPrefabPath }) => (globalThis.told = rootPrefabPath), globalThis";
    await hand.ask('data/events/eventmanager', `eventmanager.getInstance().on(${told})`);
    for (const id of DOORS) {
      await page.evaluate("globalThis.told = ''");
      await hand.press(`btn_${id}`);
      const answered = () =>
        hand.ask(
          'ui/views/scenemanager',
          `scenemanager.instance.getCurViewData().sysData.sysID === ${id} || told.endsWith('flytip')`,
        );
      await soon(answered, `door ${id}`).toBe(true);
      await picture(`door-${id}`);
    }

    await hand.control('moveClock', HOUR);
    const poor = await gold();
    await hand.press('btn_hook');
    await hand.find('hookrewardtip');
    await picture('idle');
    await hand.press('btn_reward');
    await hand.find('getrewardtip');
    await picture('rewards');
    await closePopups();
    await soon(gold).not.toBe(poor);

    await openSettings();
    expect(await settings()).toEqual([true, false, false]);
    for (const name of SWITCHES) await hand.press(name);
    await soon(settings).toEqual([false, true, true]);
    await picture('settings');
    await closePopups();
    const rich = await gold();

    await page.reload();
    await logIn();
    await soon(() => text('node_top/text_name')).toBe('云外鹤');
    await soon(gold).toBe(rich);
    await openSettings();
    expect(await settings()).toEqual([false, true, true]);
    await picture('again');
  });

  test('the phone rests while the player reads', async () => {
    const page = await open('?play=lin&level=60&stage=30', { isWatched: true });
    const hand = new Hand(page);
    await hand.closePopups();
    await page.evaluate(`{
      const { drawElements } = WebGL2RenderingContext.prototype;
      let frame = 0;
      globalThis.pictures = new Set();
      const count = () => requestAnimationFrame(count, frame++);
      count();
      WebGL2RenderingContext.prototype.drawElements = function (...all) {
        pictures.add(frame);
        drawElements.apply(this, all);
      };
    }`);
    const drawn = async () => {
      await page.evaluate('pictures.clear()');
      await page.waitForTimeout(3000);
      return page.evaluate<number>('pictures.size');
    };
    expect(await drawn()).toBeLessThan(100);
    await hand.ask('ui/popups/tipsmanager', 'tipsmanager.instance.showHelpTip(800)');
    // Waits until all its letters and pictures are there.
    await soon(drawn, 'pictures in three seconds').toBeLessThan(5);
  });
});
