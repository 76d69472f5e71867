import { expect, test } from 'vitest';
import { beginOf, dayOf, mondayOf } from '#data/tools/calendar';
import { inBrowser, photograph } from './browser';
import { Hand } from './hand';

const SKIP = 'battleview/btn_skip';

/** Modes: the id of their system, what is pressed there one after another, and what shows at the end. */
const rounds: readonly (readonly [system: number, presses: readonly string[], result: string])[] = [
  [1300, ['btn_sel', 'node_pet', 'expeditioninfotip/btn_battle', SKIP], 'gameover'],
  [6000, ['limitbattleview/btn_battle', SKIP], 'gameover'],
  [1110, ['artifactcopyitem', 'artifactbattletip/btn_fight', SKIP], 'gameover'],
  [1400, ['zhenfacopymap', 'btn_fight', SKIP], 'gameover'],
  [5800, ['btn_dispatchall'], 'bountyview'],
  [6400, ['btn_reap'], 'getrewardtip'],
  [8400, ['btn_challenge', 'action_row/btn_action', SKIP], 'onlinebattlewintip'],
  [8500, ['btn_challenge', SKIP], 'gameover'],
  [6610, ['node_doors/btn_1'], 'patabattle'],
];

inBrowser('a day’s round', ({ open }) => {
  test('every mode is entered and played once, and none of its screens has a fault', async () => {
    const page = await open('?play=rong&level=100&stage=95', { width: 540, height: 960 });
    const hand = new Hand(page);
    await hand.comeHome();
    // All places are open on Sundays.
    const now = Number(await hand.ask('data/ask', 'ask.serverTime()'));
    await hand.control('moveClock', beginOf(mondayOf(dayOf(now)) + 6) + 12 * 3600 - now);
    await hand.pass(1);
    await hand.closePopups();
    const faults: Record<string, string[]> = {};
    const see = async (name: string) => {
      await hand.pass(0.8);
      const found = await hand.run<string[]>('gallerypage', 'look()');
      if (found.length) faults[name] = found;
      await photograph(page, `rounds/${name}`);
    };
    for (const [system, presses, result] of rounds) {
      await hand.ask('ui/views/scenemanager', `scenemanager.instance.changeViewBySysID(${system})`);
      for (const [i, name] of presses.entries()) {
        await hand.find(name);
        await see(`${system} ${i}`);
        await hand.press(name);
      }
      await hand.find(result);
      await see(`${system} ${result}`);
      if (!presses.includes(SKIP)) continue;
      // A touch on the result leads back; some modes ask the servers first.
      await hand.touch(8, 600);
      for (let i = 0; i < 3; i++) await hand.pass(0.5);
    }
    expect(faults).toEqual({});
  });
});
