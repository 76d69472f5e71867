import { expect, test } from 'vitest';
import { EXPERIENCE } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { inBrowser, photograph } from './browser';
import { Hand } from './hand';

const ACCOUNT = 'yue';
/** The first week, then a day of each of the four weeks that repeat. */
const DAYS = [1, 2, 3, 4, 5, 6, 7, 9, 16, 23, 30];

inBrowser('the calendar', ({ open }) => {
  test('brings its events day by day, and each of them shows without a fault', async () => {
    const page = await open(`?play=${ACCOUNT}`, { width: 540, height: 960 });
    const hand = new Hand(page);
    const faults: Record<string, string[]> = {};
    const see = async (name: string) => {
      const found = await hand.run<string[]>('gallerypage', 'look()');
      if (found.length) faults[name] = found;
      await photograph(page, `calendar/${name}`);
    };

    await hand.find('onhookview');
    await hand.control('give', ACCOUNT, EXPERIENCE, 3_000_000);
    const seen = new Set<string>();
    let today = DAYS[0];
    for (const day of DAYS) {
      await hand.control('moveClock', (day - today) * DAY);
      today = day;
      await hand.pass(1);
      await hand.closePopups();
      await see(`day ${day}`);
      for (const name of await hand.run<string[]>('calendarpage', 'today()')) {
        if (seen.has(name)) continue;
        seen.add(name);
        await hand.run('calendarpage', `visit('${name}')`);
        await hand.pass(0.7);
        await see(`day ${day} ${name}`);
      }
      await hand.run('calendarpage', 'home()');
    }
    expect(faults).toEqual({});
    expect(seen.size).toBeGreaterThan(20);
  });
});
