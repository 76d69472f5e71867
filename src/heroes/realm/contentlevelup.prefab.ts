import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { contentlevelup } from '#heroes/realm/contentlevelup';
import { allAttributes } from '#heroes/realm/nodeallattr';
import { nodebreak } from '#heroes/realm/nodebreak';
import { breakStars } from '#heroes/realm/nodebreakattr';
import { nodelvpercent } from '#heroes/realm/nodelvpercent';
import { nodelvup } from '#heroes/realm/nodelvup';
import { nodeshowlv } from '#heroes/realm/nodeshowlv';
import { nodethrough } from '#heroes/realm/nodethrough';
import { pictures } from '#heroes/realm/pictures';
import { realmPath } from '#heroes/realm/realmpath';
import { stepring } from '#heroes/realm/stepring';
import { thunder } from '#heroes/realm/thunder';
import { hero } from '#main/rolemodel/rolemodel';
import { changeList } from '#ui/attributes/changelist';
import { bar, colour, footButtons, heading, largeGoldButton, largeJadeButton, paperText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { lantern } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { itemIcon } from '#ui/icons/itemicon';

const HERO = [-98, 178] as const;
const SUMMIT = [168, 426] as const;

/** Names of the present realm, its layer and the next realm. */
const realm = () =>
  node(
    'node_showlv',
    { with: part(nodeshowlv) },
    sprite('', 'effect/glow', { at: SUMMIT, size: [220, 220], color: colour.straw, opacity: 150 }),
    sprite('', 'icon/pagoda@ink', { at: SUMMIT, size: [116, 116] }),
    sprite(
      'node_goal',
      'ui/tag/7',
      { at: [168, 494], size: [132, 34] },
      label('txt_goal', '', { size: [120, 30], fontSize: 22, bold: true, color: colour.cream }),
    ),
    heading('txt_lv_1', '', { at: [-296, 390], size: [56, 0], overflow: 'wrap', fontSize: 52, color: colour.straw }),
    sprite(
      '',
      'ui/tag/6',
      { at: [-98, 54], size: [92, 46] },
      label('txt_lv_2', '', { size: [84, 42], family: 'title', fontSize: 32, color: colour.cream }),
      node('node_eft'),
    ),
  );

const stage = () =>
  node(
    'node_stage',
    {},
    sprite('', 'ui/scene/realm', {}),
    sprite('', 'ui/mask/white', { at: [0, -520], size: [960, 400], color: 0x173a49 }),
    sprite('', pictures.peak, { at: [0, 80] }),
    lantern(-290, 120, 0.7),
    lantern(316, 486, 0.55),
    realmPath('node_path'),
    breakStars('node_breakAttr'),
    thunder('node_storm', { at: [168, 480] }),
    node('', { at: HERO, with: part(stepring) }),
    growing('pedestal_hero', { at: HERO }, hero('node_hero', { at: [0, -86], scale: 0.5 })),
    realm(),
  );

const progress = () =>
  node(
    'node_lvpercent',
    { at: [0, -138], with: part(nodelvpercent) },
    paperText('txt_percent', '', { at: [-300, 0], anchor: [0, 0.5], size: [250, 36], fontSize: 26 }),
    bar('bar_level', 'gold', { at: [136, 0], width: 332, height: 28 }),
    node('node_eft', { at: [-30, 0], size: [332, 28], anchor: [0, 0.5] }),
  );

/** What the next step adds and costs. */
const step = (...buttons: Node[]) => [
  paperTitle('text_title_1', 410006, { at: [0, -260] }),
  changeList('lv_changes', { at: [0, -311], size: [620, 52] }),
  paperTitle('text_title_2', 410007, { at: [0, -366] }),
  costList('costs_step', { at: [0, -438] }),
  footButtons('node_buttons', { at: [0, -560] }, ...buttons),
];

const tribulation = () =>
  node(
    'node_through',
    { with: part(nodethrough) },
    node(
      'node_through',
      {},
      paperTitle('text_title', 410006, { at: [0, -246] }),
      changeList('lv_changes', { at: [0, -346], size: [620, 156] }),
      paperText('txt_percent', '', { at: [-300, -450], anchor: [0, 0.5], size: [330, 36], fontSize: 26, bold: true }),
      paperText('txt_showtime', '', { at: [300, -450], anchor: [1, 0.5], size: [270, 32], fontSize: 22 }),
      itemIcon('icon_help', { at: [-240, -556] }),
      largeGoldButton('btn_break', '渡劫', { at: [0, -560] }, node('node_eft', { scale: 1.4 })),
    ),
    node(
      'node_throughfail',
      {},
      paperText('txt_showfailtime', '', { at: [0, -296], family: 'title', fontSize: 60, color: colour.cinnabar }),
      paperText('txt_tips', 410002, { at: [0, -352], fontSize: 24 }),
      costList('costs_recover', { at: [0, -438] }),
      footButtons(
        'node_buttons',
        { at: [0, -560] },
        largeJadeButton('btn_lv_1', 410022),
        largeGoldButton('btn_lv_2', ''),
      ),
    ),
  );

export default () =>
  node(
    'contentlevelup',
    { with: part(contentlevelup) },
    stage(),
    progress(),
    allAttributes('node_showAttr', { at: [0, -194] }),
    node(
      'node_lvup',
      { with: part(nodelvup) },
      ...step(largeJadeButton('btn_lv_1', 410004), largeGoldButton('btn_lv_2', 410005)),
    ),
    node('node_break', { with: part(nodebreak) }, ...step(largeGoldButton('btn_break', 410008))),
    tribulation(),
    node(
      'node_lvmax',
      {},
      paperText('txt_tips', 410003, { at: [0, -230], family: 'title', fontSize: 40, color: colour.cinnabar }),
      allAttributes('attr_node', { at: [0, -320] }),
    ),
  );
