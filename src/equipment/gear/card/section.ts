import { clientdb } from '#data/tables/clientdb';
import { column } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { node, sprite } from '#engine/prefab';
import { colour, paperText } from '#ui/blocks';

export interface Line {
  name: string;
  value?: string;
  color?: number;
  /** Picture in a socket before the name; '' for an empty socket. */
  icon?: string;
}

/** Lines of a card under their title; without any there is no title either. */
export type Section = readonly [title: string, lines: readonly Line[]];

const WIDTH = 296;

/** Name and value of an attribute; the value is empty for 0. */
export function attributeLine(type: number, value: number, sign = ''): Line {
  const db = clientdb.instance;
  return { name: db.getEffectTypeStr(type), value: value > 0 ? sign + db.getAttrChangeStr(type, value) : '' };
}

/** The content of each column, to notice changes. */
const told = new WeakMap<Node, string>();

/** Fills a column with sections, if they have changed. */
export function showSections(place: Node, ...sections: readonly Section[]): void {
  const words = JSON.stringify(sections);
  if (words === told.get(place)) return;
  told.set(place, words);
  place.destroyChildren();
  for (const [title, lines] of sections) if (lines.length) place.add(sectionOf(title, lines));
  place.getComponent(Layout)!.apply();
}

function sectionOf(title: string, lines: readonly Line[]): Node {
  const head = node(
    '',
    { size: [WIDTH, 32] },
    paperText('', title, { size: [WIDTH, 30], fontSize: 20, bold: true, color: colour.cinnabar }),
    sprite('', 'ui/line/thin', { at: [0, -15], size: [WIDTH, 2] }),
  );
  return column('section', { spacingY: 4 }, head, ...lines.map(lineOf));
}

function lineOf({ name, value, color = colour.brown, icon }: Line): Node {
  const options = { fontSize: 20, color };
  if (value === undefined && icon === undefined) {
    return paperText('', name, { ...options, size: [WIDTH, 0], overflow: 'wrap' });
  }
  const from = icon === undefined ? 0 : 32;
  return node(
    '',
    { size: [WIDTH, 28] },
    ...(icon === undefined ? [] : [socket(icon)]),
    paperText('', name, { ...options, at: [from - WIDTH / 2, 0], anchor: [0, 0.5], size: [184 - from, 28] }),
    paperText('', value ?? '', { ...options, at: [WIDTH / 2, 0], anchor: [1, 0.5], size: [108, 28], bold: true }),
  );
}

const socket = (icon: string) =>
  sprite(
    '',
    'ui/ground/1',
    { at: [14 - WIDTH / 2, 0], size: [28, 28] },
    ...(icon ? [sprite('', icon, { size: [26, 26] })] : []),
  );
