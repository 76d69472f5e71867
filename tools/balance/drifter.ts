import { dice } from '#art/paint';
import { levelmanager } from '#battle/mainline/levelmanager';
import { adviceNow } from '#battle/result/counsel';
import { sdkmanager } from '#channel/sdkmanager';
import type { TestClient } from '#channel/testclient';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { petmanager } from '#heroes/hero/petmanager';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { arts, beasts, gear, gems, hero, instruments, looks } from '../points/growing';
import { Thumb } from '../points/thumb';
import { needed } from './freeplayer';

const HALF_A_DAY = 43_200;

type Grow = (thumb: Thumb) => Promise<void>;

/** What he improves where an obtain way leads, by the id of the way. */
const places: Readonly<Record<number, Grow>> = {
  ...{ 3: hero, 6: gear, 7: gear, 47: gear, 48: gear, 56: gear, 8: gems, 17: instruments, 49: instruments },
  ...{ 16: looks, 20: arts, 84: beasts },
};
/** The obtain ways of the screens that he opens by himself. */
const liked = [3, 6, 8, 16, 17, 20, 84];

const power = () => petmanager.instance.getTeamFightPoint();

/**
 * Ignores quests, missions, events and shops. He takes idle rewards and letters, fights until he loses, follows the
 * advice on the result once a visit, and once a day opens one of the screens that he likes. He uses the real client.
 */
export class Drifter {
  readonly #random: () => number;
  readonly #thumb: Thumb;

  constructor(
    readonly client: TestClient,
    readonly seed: number,
  ) {
    this.#random = dice(seed);
    this.#thumb = new Thumb(client);
  }

  async playDay(day: number) {
    await this.#visit(async () => {
      // The tutorial has led there.
      if (day === 1) for (const grow of [hero, instruments]) await grow(this.#thumb);
    });
    return this.#visit(async () => {
      if (day === 1) await beasts(this.#thumb);
      const open = liked.filter(
        (way) => clientdb.instance.getData('obtainway')![way].openLevel <= playerdata.instance.getLevel(),
      );
      await places[open[Math.floor(this.#random() * open.length)]](this.#thumb);
    });
  }

  async #visit(grow: () => Promise<void>) {
    const { client } = this;
    await client.enter(`drifter${this.seed}`);
    await this.#thumb.press(() => Server.Onhook.hookAward());
    await this.#thumb.press(() => Server.AwardCenter.oneTakeAward());
    await grow();
    await this.#fight();
    const [{ way }] = adviceNow(1);
    await places[way.ID]?.(this.#thumb);
    await this.#fight();
    const numbers = {
      level: playerdata.instance.getLevel(),
      stage: levelmanager.instance.getCurMapId(),
      'fight point': power(),
    };
    sdkmanager.instance.resetLogin();
    client.scene = 'loginscene';
    await loadsSettled();
    client.servers.control.moveClock(HALF_A_DAY);
    return numbers;
  }

  /** Wins stages until one is too hard. */
  async #fight(): Promise<void> {
    const next = () => levelmanager.instance.getCurMapId() + 1;
    while (power() >= needed(next())) await this.client.win(next());
  }
}
