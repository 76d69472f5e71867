import type { Node } from '#engine/node';
import { node } from '#engine/prefab';
import { changeRow } from '#ui/attributes/changerow';
import { paperText, paperTitle } from '#ui/blocks';

/** On the pages of a beast: its skill in battle, and the attribute that grows. */
export const skillAndChange = (): Node =>
  node(
    '',
    {},
    paperTitle('txt_title_1', 410217, { at: [0, -118] }),
    paperText('txt_skilldesc', '', { at: [0, -174], size: [600, 64], overflow: 'shrink', fontSize: 24 }),
    paperTitle('txt_title_2', 410218, { at: [0, -240] }),
    changeRow('eft_change', { at: [0, -296] }),
  );
