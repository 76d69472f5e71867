import { clientdb } from '#data/tables/clientdb';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { label, node, richtext, sprite } from '#engine/prefab';
import type { ScrollView } from '#engine/touch/scrollview';
import { colour } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/helptip': helptip;
  }
}

/** A text with up to five sections (`title1`, `content1` ...): a row of the table `help`, or one like it. */
export interface HelpRecord {
  title: string;
  content: string;
  [section: string]: string | number;
}

const WIDTH = 560;
const HIGHEST = 720;

/** Explains a system, with a text and sections that have titles. */
export class helptip extends basetip {
  sv_content!: ScrollView;

  override receive({ helpID, record }: { helpID?: number | null; record?: HelpRecord }): void {
    const help = record ?? (helpID ? (clientdb.instance.getBaseVoById('help', helpID) as HelpRecord | null) : null);
    if (!help) return;
    this.setTitle(help.title);
    const { content } = this.sv_content;
    if (help.content) content.add(paragraph(help.content));
    for (let i = 1; i <= 5; i++) {
      const title = help[`title${i}`];
      if (!title) continue;
      content.add(heading(`${title}`));
      content.add(paragraph(`${help[`content${i}`] ?? ''}`));
    }
    content.getComponent(Layout)!.apply();
    this.frame!.fitList(this.sv_content, HIGHEST);
  }
}

function paragraph(text: string): Node {
  return richtext('text', text, {
    size: [WIDTH, 0],
    overflow: 'wrap',
    align: 'left',
    fontSize: 24,
    lineHeight: 36,
    color: colour.brown,
  });
}

function heading(text: string): Node {
  return node(
    'title',
    { size: [WIDTH, 56] },
    sprite('img_line', 'ui/title/line', { size: [WIDTH, 40] }),
    label('text', text, { fontSize: 26, bold: true, color: colour.cinnabar }),
  );
}
