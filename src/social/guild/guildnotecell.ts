import { twoDigits } from '#data/tools/format';
import type { Node } from '#engine/node';
import { type Place, part, richtext, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { escapeText, type RichText } from '#engine/text/richtext';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A line of the log: the servers colour names, everything else in it is text. */
export const logText = (line: string): string =>
  escapeText(line)
    .replace(/\[fontColor=#?([0-9a-f]{6})\]/gi, '<color=#$1>')
    .replaceAll('[/fontColor]', '</color>');

/** Something that happened in the guild, and when. */
export class guildnotecell extends basecomponent {
  text_title!: Label;
  text_time!: Label;
  text_desc!: RichText;

  /** `line` is rich text. */
  showNote(line: string, time: number): void {
    const date = new Date(time * 1000);
    this.text_title.text = [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('.');
    this.text_time.text = `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
    this.text_desc.text = line;
  }
}

/** `width`: of the line. */
export const noteRow = (name: string, component: guildnotecell, width: number, ...more: Node[]): Node => {
  const left: Place = { anchor: [0, 0.5] };
  return sprite(
    name,
    'ui/row/light',
    { size: [648, 84], with: component },
    paperText('text_time', '', { ...left, at: [-302, 14], fontSize: 24, bold: true }),
    paperText('text_title', '', { ...left, at: [-302, -18], fontSize: 20 }),
    richtext('text_desc', '', {
      ...left,
      ...{
        at: [-186, 0],
        size: [width, 0],
        overflow: 'wrap',
        align: 'left',
        fontSize: 22,
        lineHeight: 26,
        color: colour.brown,
      },
    }),
    ...more,
  );
};

export const guildNoteCell = (): Node => noteRow('guildnotecell', part(guildnotecell), 480);
