import type { Page } from 'playwright-core';
import type { Sight as FightSight } from './battlepage';

/** As text, since it runs in the page. */
const look = (path: string) => `Promise.all([
  import('/src/engine/testing.ts'),
  import('/src/engine/engine.ts'),
]).then(([{ find, middle }, { DESIGN }]) => {
  const node = find('${path}');
  if (!node) return null;
  const { x, y } = middle(node);
  const scale = Math.min(innerWidth / DESIGN.width, innerHeight / DESIGN.height);
  return {
    x: innerWidth / 2 + (x - DESIGN.width / 2) * scale,
    y: innerHeight / 2 - (y - DESIGN.height / 2) * scale,
    text: node.components.find((one) => 'text' in one)?.text,
    usable: node.components.every((one) => one.interactable !== false && !one.locked),
  };
})`;

interface Sight {
  /** Its middle on the page. */
  x: number;
  y: number;
  /** Of a label or an entry field. */
  text?: string;
  /** No button that waits for something. */
  usable: boolean;
}

/**
 * Plays the game on a page like a person: finds what is shown by its name, or by several with a "/" between them,
 * presses it, types into it.
 */
export class Hand {
  constructor(
    readonly page: Page,
    readonly patience = 60_000,
  ) {}

  /** Something of a module of the client: `ask('engine/engine', 'engine.speed')`. */
  ask(module: string, question: string): Promise<unknown> {
    return this.page.evaluate(`import('/src/${module}.ts').then((all) => all.${question})`);
  }

  /** A command for the stand-in servers: `control('moveClock', 3600)`. */
  async control(command: string, ...values: unknown[]): Promise<void> {
    const servers = await this.ask('channel/sdkmanager', 'sdkmanager.instance.getURL_STR()');
    const headers = { 'content-type': 'application/json' };
    await fetch(`${servers}control/${command}`, { method: 'POST', headers, body: JSON.stringify(values) });
  }

  /** What shows now. */
  look(name: string): Promise<Sight | null> {
    return this.page.evaluate(look(name));
  }

  /** Waits until it shows. */
  async find(name: string): Promise<Sight> {
    for (const end = Date.now() + this.patience; Date.now() < end; await this.page.waitForTimeout(20)) {
      const found = await this.look(name);
      if (found) return found;
    }
    throw new Error(`"${name}" never shows`);
  }

  /** Waits until it rests and the game takes touches. */
  async rest(name: string): Promise<Sight> {
    let now = await this.find(name);
    for (let before: Sight | undefined; before?.x !== now.x || before.y !== now.y || !now.usable; ) {
      before = now;
      await this.page.waitForTimeout(50);
      while (await this.look('node_topmask')) await this.page.waitForTimeout(20);
      now = await this.find(name);
    }
    return now;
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
        await this.page.waitForTimeout(200);
      }
    }
    throw new Error(`"${button}" doesn't lead to "${shown}"`);
  }

  /** Touches a point of the page once the game takes touches. */
  async touch(x: number, y: number): Promise<void> {
    while (await this.look('node_topmask')) await this.page.waitForTimeout(20);
    await this.page.mouse.click(x, y);
  }

  /** Moves a list, for what lies beyond its edge. */
  async drag(from: readonly [number, number], to: readonly [number, number]): Promise<void> {
    const { mouse } = this.page;
    await mouse.move(...from);
    await mouse.down();
    await mouse.move(...to, { steps: 12 });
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
    return this.page.evaluate(`import('/e2e/battlepage.ts').then(({ advance }) => advance(${seconds}))`);
  }

  /** Touches beside popups, until none has come for a moment. */
  async closePopups(): Promise<void> {
    for (let quiet = 0; quiet < 5; await this.page.waitForTimeout(200)) {
      quiet = (await this.look('mask')) ? 0 : quiet + 1;
      if (!quiet) await this.page.mouse.click(4, 400);
    }
  }
}
