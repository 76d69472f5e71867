import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { landWindow } from '#main/landscape/landwindow';
import { foeGroup } from '#modes/formation/foegroup';
import { starRow } from '#modes/trialroad/starrow';
import { stageIcon } from '#modes/trialroad/trialroadicon';
import { trialroadtip } from '#modes/trialroad/trialroadtip';
import { goldButton, heading, nightText } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'trialroadtip',
    part(trialroadtip),
    { size: 'large', height: 1060 },
    progressBoxes('boxes_stars', 3, 500, { at: [0, 408] }),
    scroll('lv_icon', {
      ...{ as: pxlistview, cell: stageIcon, horizontal: true, vertical: false, spacing: 8 },
      ...{ at: [0, 246], size: [616, 152] },
    }),
    landWindow('window_land', { at: [0, 44], size: [632, 230] }),
    foeGroup('foes_stage', { at: [150, -40] }),
    heading('text_infotitle', '', { at: [-284, -36], anchor: [0, 0.5], fontSize: 44 }),
    nightText('text_power', '', { at: [-284, 6], anchor: [0, 0.5], fontSize: 25, bold: true }),
    ...[1, 2, 3].map((star) => starRow(`star_${star}`, -46 - 86 * star)),
    goldButton('btn_fight', 208015, { at: [0, -448], width: 300 }),
  );
