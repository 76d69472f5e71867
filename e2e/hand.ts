import type { Page } from 'playwright-core';
import type { Sight as FightSight } from './battlepage';
import type { Sight } from './handpage';

/** Asks a module of the client on its page: the one built for tests has a door, a development server has addresses. */
export const inPage = (module: string, question: string): string =>
  `(globalThis.load?.('${module}') ?? import('/${module}.ts')).then((all) => all.${question})`;

/** Pixels between two looks that don't lead a finger astray. */
const HOVER = 2;
/** Of a drag. */
const STEPS = 6;

/**
 * Plays the game on a page like a person: finds what is shown by its name, or by several with a "/" between them,
 * presses it, types into it.
 */
export class Hand {
  /** `patience`: milliseconds in which something has to show. */
  constructor(
    readonly page: Page,
    readonly patience = 60_000,
  ) {}

  /** Something of a module of the client: `ask('engine/engine', 'engine.speed')`. */
  ask<Answer = unknown>(module: string, question: string): Promise<Answer> {
    return this.page.evaluate(inPage(`src/${module}`, question));
  }

  /** Something of a module beside the tests that runs in the page: `run('gallerypage', 'look()')`. */
  run<Answer>(module: string, call: string): Promise<Answer> {
    return this.page.evaluate(inPage(`e2e/${module}`, call));
  }

  /** A command for the stand-in servers, once they have answered the player: `control('moveClock', 3600)`. */
  async control(command: string, ...values: unknown[]): Promise<void> {
    await this.pass(0);
    const servers = await this.ask('channel/sdkmanager', 'sdkmanager.instance.getURL_STR()');
    const headers = { 'content-type': 'application/json' };
    await fetch(`${servers}control/${command}`, { method: 'POST', headers, body: JSON.stringify(values) });
  }

  /** So many seconds of the game pass at once. */
  pass(seconds: number): Promise<void> {
    return this.run('handpage', `pass(${seconds})`);
  }

  /** What shows, after a moment of the game: whoever waits for something makes its time pass. */
  look(name: string): Promise<Sight | null> {
    return this.run('handpage', `look('${name}')`);
  }

  /** Waits until it shows. */
  async find(name: string): Promise<Sight> {
    for (const end = Date.now() + this.patience; Date.now() < end; await this.page.waitForTimeout(20)) {
      const found = await this.look(name);
      if (found) return found;
    }
    throw new Error(`"${name}" never shows; there are ${await this.ask('engine/testing', 'buttons()')}`);
  }

  /** Waits until it rests, but for a slight hover, and the game takes touches. */
  async rest(name: string): Promise<Sight> {
    for (let before = await this.find(name); ; ) {
      while (await this.look('node_topmask'));
      const now = await this.find(name);
      if (now.usable && Math.hypot(now.x - before.x, now.y - before.y) < HOVER) return now;
      before = now;
    }
  }

  async press(name: string): Promise<void> {
    const { x, y } = await this.rest(name);
    await this.page.mouse.click(x, y);
  }

  /** Presses until this shows: news that opens by itself may take the first press. */
  async open(button: string, shown: string): Promise<void> {
    for (const end = Date.now() + this.patience; Date.now() < end; ) {
      await this.press(button);
      for (let i = 0; i < 50; i++) {
        if (await this.look(shown)) return;
        await this.pass(0.2);
      }
    }
    throw new Error(`"${button}" doesn't lead to "${shown}"`);
  }

  /** Touches a point of the page once the game takes touches. */
  async touch(x: number, y: number): Promise<void> {
    while (await this.look('node_topmask'));
    await this.page.mouse.click(x, y);
  }

  /** Moves a list, for what lies beyond its edge. */
  async drag(from: readonly [number, number], to: readonly [number, number]): Promise<void> {
    const { mouse } = this.page;
    while (await this.look('node_topmask'));
    await mouse.move(...from);
    await mouse.down();
    for (let i = 1; i <= STEPS; i++) {
      const [x, y] = from.map((start, axis) => start + ((to[axis] - start) * i) / STEPS);
      await mouse.move(x, y);
      await this.pass(0.05);
    }
    await mouse.up();
  }

  /** Takes the place of what was in the field. */
  async type(name: string, text: string): Promise<void> {
    await this.press(name);
    await this.page.keyboard.press('ControlOrMeta+a');
    await this.page.keyboard.type(text);
  }

  /** A program plays so many seconds of the battle, and the servers take them for played. */
  async fight(seconds: number): Promise<FightSight> {
    await this.control('playOn', seconds);
    return this.run('battlepage', `advance(${seconds})`);
  }

  /** The idle map shows, and nothing over it. */
  async comeHome(): Promise<void> {
    await this.find('onhookview');
    await this.closePopups();
  }

  /** Touches beside popups, until none has come for a moment. */
  async closePopups(): Promise<void> {
    const end = Date.now() + this.patience;
    for (let quiet = 0; quiet < 5; await this.pass(0.2)) {
      quiet = (await this.look('mask')) ? 0 : quiet + 1;
      if (quiet) continue;
      if (Date.now() > end) throw new Error('a popup stays');
      await this.page.mouse.click(4, 400);
    }
  }
}
