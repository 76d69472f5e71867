import { column } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { contentrefiningup } from '#heroes/refining/contentrefiningup';
import { noderefiningeft } from '#heroes/refining/noderefiningeft';
import { noderefiningmax } from '#heroes/refining/noderefiningmax';
import { noderefiningpercent } from '#heroes/refining/noderefiningpercent';
import { noderefiningpoint } from '#heroes/refining/noderefiningpoint';
import { noderefiningup } from '#heroes/refining/noderefiningup';
import { nodeshowrefininglv } from '#heroes/refining/nodeshowrefininglv';
import { SLOTS } from '#heroes/refining/slots';
import { hero } from '#main/rolemodel/rolemodel';
import { changeList } from '#ui/attributes/changelist';
import { changeRow } from '#ui/attributes/changerow';
import { bar, colour, footButtons, heading, largeGoldButton, largeJadeButton, paperText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { costTile } from '#ui/growth/costtile';
import { ELEMENTS, gatePoints } from '#ui/growth/growthpoint';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';

const stage = () =>
  node(
    'node_stage',
    {},
    moonGate('role'),
    growing('pedestal_hero', { at: GATE, light: 0xfff0c0 }, hero('node_hero', { at: [0, -126], scale: 0.66 })),
    node('node_refiningeft', { with: part(noderefiningeft) }, ...gatePoints(ELEMENTS)),
    sprite(
      'node_showrefininglv',
      'ui/title/ribbon',
      { at: [0, 50], size: [270, 84], with: part(nodeshowrefininglv) },
      heading('txt_lv', '', { at: [0, 1], size: [200, 44], fontSize: 34, color: colour.straw }),
    ),
  );

const buttons = (once: string | number, ten: string | number) =>
  footButtons('node_buttons', { at: [0, -560] }, largeJadeButton('btn_lv_1', once), largeGoldButton('btn_lv_2', ten));

export default () =>
  node(
    'contentrefiningup',
    { with: part(contentrefiningup) },
    stage(),
    node(
      'node_refiningpoint',
      { with: part(noderefiningpoint) },
      paperTitle('text_title_1', 410016, { at: [0, -132] }),
      changeList('lv_changes', { at: [0, -190], size: [620, 52] }),
      paperTitle('text_title_2', 410007, { at: [0, -262] }),
      node('node_costs', { at: [0, -384] }, ...SLOTS.map((slot) => costTile('', { at: [126 * (slot - 3), 0] }))),
      buttons(410013, 410014),
    ),
    node(
      'node_refiningpercent',
      { at: [0, -126], with: part(noderefiningpercent) },
      paperText('txt_showname', 410015, { at: [-284, 0], anchor: [0, 0.5], fontSize: 24 }),
      bar(
        'bar_will',
        'jade',
        { at: [-62, 0], width: 230, height: 30 },
        paperText('txt_percent', '', { fontSize: 20, bold: true, color: colour.cream }),
      ),
      paperText('txt_rate', '', { at: [284, 0], anchor: [1, 0.5], size: [230, 36], fontSize: 26, bold: true }),
    ),
    node(
      'node_refiningup',
      { with: part(noderefiningup) },
      changeList('lv_changes', { at: [0, -279], size: [620, 260] }),
      costList('costs_step', { at: [0, -455] }),
      buttons(410013, 410014),
    ),
    node(
      'node_refiningmax',
      { with: part(noderefiningmax) },
      paperText('txt_tips', 410023, { at: [0, -140], family: 'title', fontSize: 34, color: colour.cinnabar }),
      column('node_attr', { at: [0, -330] }, ...SLOTS.map(() => changeRow(''))),
    ),
  );
