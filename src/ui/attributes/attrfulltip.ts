import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import { type AttributeGroup, type Attributes, addattrtip, USUAL_DAMAGE } from '#ui/attributes/addattrtip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/attrfulltip': attrfulltip;
  }
}

export interface Hero {
  getBase(): { deviation: string; petJob: string };
  getAttr(): Attributes;
}

type Line = [title: number, id: number, base?: number];
const BASICS: Line[] = [
  [203709, 1],
  [203710, 2],
  [203711, 3],
  [203713, 1030],
];
const RATES: Line[] = [
  [203714, 1022],
  [203715, 1023],
  [203716, 1002],
  [203717, 1001],
  [203718, 1003],
  [203719, 1004],
  [203720, 1005, USUAL_DAMAGE],
];

/** A hero's profession and task in the team, and its main attributes except those that are 0. */
export class attrfulltip extends addattrtip {
  text_showtips!: Label;
  #hero!: Hero;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.text_showtips.active = false;
    this.frame!.fit(this.text_showtips.node, 0);
  }

  override receive(hero: Hero): void {
    this.#hero = hero;
    this.list(hero.getAttr());
  }

  protected override groups(attributes: Attributes): AttributeGroup[] {
    const rows = (lines: Line[], write: (value: number) => string): AttributeGroup['rows'] =>
      lines
        .filter(([, id]) => attributes[`ATTR_${id}`])
        .map(([title, id, base = 0]) => [text(title), write(base + attributes[`ATTR_${id}`])]);
    const { deviation, petJob } = this.#hero.getBase();
    return [
      {
        rows: [
          [text(203722), deviation],
          [text(203723), petJob],
        ],
      },
      { title: 204155, rows: rows(BASICS, String) },
      { title: 204156, rows: rows(RATES, (rate) => `${(rate / 100).toFixed(2)}%`) },
    ];
  }
}
