import type { Node } from '#engine/node';
import { label, nested, node, type Place, part } from '#engine/prefab';
import { colour, entryField, smallGoldButton, smallJadeButton } from '#ui/blocks';
import { c_counter, MOST_COUNT } from '#ui/purchase/c_counter';

const sign = (text: string, small: boolean) =>
  label('text_sign', text, { at: [0, 5], fontSize: small ? 24 : 30, bold: true, color: colour.onJade });

/** The node of a `c_counter`, 430 wide; a `small` one is 184 wide and has no "MAX" button. */
export function counterBox(name: string, place: Place = {}, small = false): Node {
  const [field, button, middle] = small ? [80, 56, 0] : [140, 84, -54];
  const side = (field + button) / 2 - 2;
  const tree = () =>
    node(
      name,
      { with: part(c_counter) },
      entryField('edit_count', {
        at: [middle, 0],
        size: [field, small ? 44 : 56],
        entry: 'number',
        maxLength: String(MOST_COUNT).length,
        fontSize: small ? 22 : 26,
      }),
      smallJadeButton('btn_sub', '', { at: [middle - side, -5], width: button }, sign('－', small)),
      smallJadeButton('btn_add', '', { at: [middle + side, -5], width: button }, sign('＋', small)),
      smallGoldButton('btn_max', 'MAX', { at: [160, -5], width: 110, active: !small }),
    );
  return nested(name, tree, place);
}
