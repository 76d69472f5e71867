import { column, row, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { nested, node, part } from '#engine/prefab';
import { BONDS } from '#heroes/bonds/bonds';
import bond from '#heroes/bonds/cell_jiban.prefab';
import { layer_upgrade } from '#heroes/raising/layer_upgrade';
import { stepRows } from '#heroes/raising/steprows';
import { bar, footButtons, largeGoldButton, largeJadeButton, nightText, paperText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import skillicon from '#ui/icons/kinds/c_skillicon.prefab';

const SKILLS = 5;

const skill = (): Node =>
  node(
    'node_skill',
    { size: [110, 98] },
    nested('icon_skill', skillicon, { at: [0, 14], scale: 0.7 }),
    paperText('text_skill', '', { at: [0, -36], size: [110, 26], fontSize: 20 }),
  );

const title = (text: string | number): Node => node('', { size: [620, 40] }, paperTitle('text_title', text));

export default () =>
  node(
    'layer_upgrade',
    { with: part(layer_upgrade) },
    paperText('text_lv', 101278, { at: [-300, -114], anchor: [0, 0.5], fontSize: 28, bold: true }),
    bar(
      'bar_lv',
      'gold',
      { at: [82, -114], width: 430, height: 28 },
      nightText('text_numlv', '', { fontSize: 22, bold: true }),
    ),
    scroll(
      'sv_info',
      { at: [0, -283], size: [650, 298] },
      column(
        'content',
        { spacingY: 4, bottom: 12 },
        stepRows('node_step'),
        title(203685),
        row('node_skills', { size: [0, 98], spacingX: 10 }, ...Array.from({ length: SKILLS }, skill)),
        title(101314),
        column('panel_juexing', { spacingY: 6, size: [623, 0] }),
        column(
          'panel_jiban',
          { spacingY: 4, size: [623, 0] },
          title(101323),
          ...BONDS.map(() => nested('cell_jiban', bond)),
        ),
      ),
    ),
    costList('costs_step', { at: [0, -478] }),
    footButtons('', { at: [0, -572] }, largeJadeButton('btn_uplv', ''), largeGoldButton('btn_onekey', '')),
  );
