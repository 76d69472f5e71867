import { label, node, part, sprite } from '#engine/prefab';
import { expeditioninfotip, STEP } from '#modes/expedition/expeditioninfotip';
import { colour, goldButton, nightText, paperText, paperTitle } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import { goodsShelf } from '#ui/rewards/goodsshelf';

export default () =>
  popup(
    'expeditioninfotip',
    part(expeditioninfotip),
    { size: 'medium', height: 860 },
    sprite('', 'ui/panel/dark', { at: [0, 170], size: [560, 440] }),
    sprite('', 'effect/glow', { at: [0, 150], size: [560, 420], color: 0x8fc4ee, opacity: 110 }),
    node('node_foes', { at: [0, 116] }),
    nightText('', '我方', { at: [-240, 356], anchor: [0, 0.5], fontSize: 24, bold: true }),
    label('text_own', '', { at: [-180, 356], anchor: [0, 0.5], fontSize: 26, bold: true, color: colour.cream }),
    nightText('', '敌方', { at: [76, 356], anchor: [0, 0.5], fontSize: 24, bold: true }),
    label('text_power', '', { at: [136, 356], anchor: [0, 0.5], fontSize: 26, bold: true }),
    paperTitle('', 203955, { at: [0, -92] }),
    goodsShelf('goods_prize', { at: [0, -180], size: 100, step: STEP }),
    paperText('text_double', '奖励翻倍', { at: [0, -254], fontSize: 26, bold: true, color: colour.cinnabar }),
    goldButton('btn_battle', 108034, { at: [0, -336], width: 300 }),
  );
