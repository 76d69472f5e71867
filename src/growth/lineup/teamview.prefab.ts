import { row, scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { nested, node, part, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { gearSlot } from '#equipment/gear/gearslot';
import { teamview } from '#growth/lineup/teamview';
import { powerPlate } from '#heroes/power/powerplate';
import { stepRows } from '#heroes/raising/steprows';
import { hero } from '#main/rolemodel/rolemodel';
import { footButtons, largeGoldButton, largeJadeButton, nightText, paperText } from '#ui/blocks';
import { heroGate } from '#ui/growth/herogate';
import { GATE } from '#ui/growth/moongate';
import icon from '#ui/icons/c_icon.prefab';
import artifact from '#ui/icons/kinds/c_artifact.prefab';
import special from '#ui/icons/kinds/c_specialequipicon.prefab';
import { pxlistview } from '#ui/lists/pxlistview';
import { marks } from '#ui/nodes/marks';
import { onPaper } from '#ui/views/tabview';
import { topBar } from '#ui/views/topbar';

const gear = (x: number, y: number) => gearSlot({ at: [x, y] });

export default () =>
  node(
    'teamview',
    { with: part(teamview) },
    heroGate('gate_hero', 'role'),
    hero('node_self', { at: [0, 96] }),
    node('panel_pet', { at: GATE, size: [440, 440], with: new Control() }),
    node('node_equips', {}, gear(-294, 330), gear(-294, 206), gear(294, 330), gear(294, 206)),
    nested('node_artifact', artifact, { at: [294, 70], scale: 0.86 }),
    nested('node_special', special, { at: [-294, 80] }),
    powerPlate('power_hero', { at: [0, 22] }),
    onPaper(
      'node_paper',
      sprite('', 'ui/panel/large', { at: [0, -386], size: [728, 650] }),
      row(
        '',
        { at: [0, -132], size: [0, 56], spacingX: 12 },
        sprite('img_camp', 'ui/camp/1', { size: [48, 48] }),
        paperText('text_who', '', { widest: 260, fontSize: 36, family: 'title' }),
        sprite(
          'img_quality',
          'ui/tag/5',
          { size: [70, 38] },
          nightText('text_quality', '', { size: [62, 32], fontSize: 22, bold: true }),
        ),
        marks('node_stars', 5, 30),
      ),
      paperText('text_lv', '', { at: [-300, -192], anchor: [0, 0.5], fontSize: 26, bold: true }),
      paperText('text_hurt', '', { at: [300, -192], anchor: [1, 0.5], fontSize: 26 }),
      stepRows('node_step', { at: [0, -300] }),
      paperText('text_story', '', { at: [0, -424], size: [600, 60], overflow: 'wrap', fontSize: 24 }),
      footButtons('', { at: [0, -530] }, largeJadeButton('btn_change', '武将'), largeGoldButton('btn_grow', '培养')),
    ),
    topBar('top_bar'),
    node(
      '',
      { size: [720, 84], with: part(Widget, { to: 'screen', top: 96 }) },
      scroll('lv_petIcon', {
        ...{ as: pxlistview, cell: icon, spacing: 12, before: 10, horizontal: true, vertical: false },
        ...{ size: [744, 124], scale: 0.8 },
      }),
    ),
  );
