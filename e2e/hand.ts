import type { Page } from 'playwright-core';

/** The topmost visible node of a name: its middle on the page. As text, since it runs in the page. */
const where = (name: string) => `import('/src/engine/stage.ts').then(({ stage, DESIGN }) => {
  const seek = (node) => {
    for (const child of [...node.children].reverse()) {
      const found = child.active && (seek(child) ?? (child.name === ${JSON.stringify(name)} && child));
      if (found) return found;
    }
  };
  const node = seek(stage.root);
  if (!node) return null;
  const { x, y } = node.toWorld(node.width * (0.5 - node.anchorX), node.height * (0.5 - node.anchorY));
  const scale = Math.min(innerWidth / DESIGN.width, innerHeight / DESIGN.height);
  return { x: innerWidth / 2 + (x - DESIGN.width / 2) * scale, y: innerHeight / 2 - (y - DESIGN.height / 2) * scale };
})`;

interface Point {
  x: number;
  y: number;
}

/** Plays the game on a page like a person: finds what is shown by its name, presses it, types into it. */
export class Hand {
  constructor(
    readonly page: Page,
    readonly patience = 60_000,
  ) {}

  /** Waits until it shows. */
  async find(name: string): Promise<Point> {
    for (const end = Date.now() + this.patience; Date.now() < end; await this.page.waitForTimeout(20)) {
      const point = await this.#where(name);
      if (point) return point;
    }
    throw new Error(`"${name}" never shows`);
  }

  /** Waits until it rests and the game takes touches. */
  async press(name: string): Promise<void> {
    let point = await this.find(name);
    for (let before: Point | undefined; before?.x !== point.x || before.y !== point.y; ) {
      before = point;
      await this.page.waitForTimeout(50);
      while (await this.#where('node_topmask')) await this.page.waitForTimeout(20);
      point = await this.find(name);
    }
    await this.page.mouse.click(point.x, point.y);
  }

  async type(name: string, text: string): Promise<void> {
    await this.press(name);
    await this.page.keyboard.type(text);
  }

  #where(name: string): Promise<Point | null> {
    return this.page.evaluate(where(name));
  }
}
