import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { node, part, richtext } from '#engine/prefab';
import { escapeText, type RichText } from '#engine/text/richtext';
import type { CatchNotice } from '#net/link/protocol';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

const marked = (words: string) => `<color=#00520c>${words}</color>`;

/** Tells what a player has caught. */
export class catchnotice extends basecomponent {
  text_notice!: RichText;

  setData({ roleName, itemID, itemNum }: CatchNotice): void {
    const item = clientdb.instance.getData('item')?.[itemID];
    this.text_notice.text = item
      ? text(410215, marked(escapeText(roleName)), marked(item.name), marked(`*${itemNum}`))
      : '';
  }
}

export const catchNotice = (): Node =>
  node(
    'catchnotice',
    { size: [620, 34], with: part(catchnotice) },
    richtext('text_notice', '', {
      at: [-306, 0],
      anchor: [0, 0.5],
      size: [612, 30],
      fontSize: 22,
      align: 'left',
      color: colour.brown,
    }),
  );
