import { part } from '#engine/prefab';
import { landWindow } from '#main/landscape/landwindow';
import { artifactbattletip } from '#modes/artifactcopy/artifactbattletip';
import { foeGroup } from '#modes/formation/foegroup';
import {
  colour,
  goldButton,
  heading,
  iconButton,
  jadeButton,
  nightText,
  paperText,
  paperTitle,
  sheet,
} from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import { goodsShelf } from '#ui/rewards/goodsshelf';
import { timeBar } from '#ui/rewards/timebar';

const LEFT = -290;
const left = { anchor: [0, 0.5], bold: true } as const;

export default () =>
  popup(
    'artifactbattletip',
    part(artifactbattletip),
    { size: 'large', height: 1060 },
    landWindow('window_land', { at: [0, 318], size: [632, 300] }),
    foeGroup('foes_stage', { at: [140, 206] }),
    heading('text_stage', '', { at: [LEFT, 422], anchor: [0, 0.5], fontSize: 46 }),
    nightText('text_power', '', { ...left, at: [LEFT, 372], fontSize: 25 }),
    nightText('text_end', '', { ...left, at: [LEFT, 204], fontSize: 23, color: colour.straw }),
    paperText('text_tip', '', { at: [0, 134], size: [600, 34], fontSize: 24 }),
    paperTitle('', 203955, { at: [0, 78] }),
    goodsShelf('goods_item', { at: [-56, -4], size: 100, step: 112 }),
    paperText('text_max', 204081, { at: [0, -4], fontSize: 30, bold: true, color: colour.green }),
    goldButton('btn_fight', 108034, { at: [0, -124], width: 300 }),
    paperText('text_openLv', '', { at: [0, -124], fontSize: 27, bold: true, color: colour.cinnabar }),
    sheet(
      '',
      [620, 230],
      { at: [0, -334] },
      iconButton('btn_box', 'portrait/locked-chest@gold', { at: [-226, 6], size: [130, 130] }),
      paperText('text_guard', '', { ...left, at: [-140, 46], fontSize: 30 }),
      paperText('text_exploreCount', '', { ...left, at: [-140, 4], fontSize: 23 }),
      timeBar('time_box', { at: [-30, -48], width: 220 }),
      jadeButton('btn_explore', 204071, { at: [196, 0], width: 180 }),
    ),
  );
