import { scorePopup } from '#battle/result/scoretip';
import { node, part } from '#engine/prefab';
import { hero } from '#main/rolemodel/rolemodel';
import { worldbosswintip } from '#modes/worldboss/worldbosswintip';
import { colour, heading, nightText, paperText, sheet } from '#ui/blocks';

const damage = () =>
  heading('text_score', '', {
    ...{ size: [680, 130], fontSize: 112 },
    ...{ color: colour.straw, outline: { color: 0x9a4a16, width: 6 } },
  });

export default () =>
  scorePopup(
    'worldbosswintip',
    part(worldbosswintip),
    [0xffa24a, 0xff7a2a],
    411601,
    [
      node('node_boss', { at: [60, 70], scale: 1.9 }),
      hero('node_hero', { at: [-236, 62], scale: 0.56 }),
      nightText('', 411631, { at: [0, 604], fontSize: 32, bold: true }),
      node('node_score', { at: [0, 510] }, damage()),
    ],
    [
      sheet(
        '',
        [620, 66],
        { at: [0, -52] },
        paperText('', 411625, { at: [-290, 0], anchor: [0, 0.5], fontSize: 26 }),
        paperText('text_total', '', { at: [290, 0], anchor: [1, 0.5], fontSize: 34, bold: true }),
      ),
    ],
  );
