import { scorePopup } from '#battle/result/scoretip';
import { row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { hero } from '#main/rolemodel/rolemodel';
import { goldbossendtips } from '#modes/goldboss/goldbossendtips';
import { pictures } from '#modes/goldboss/pictures';
import { colour, heading, nightText, paperText, sheet } from '#ui/blocks';

const record = (name: string, title: number, x: number) =>
  sheet(
    '',
    [306, 66],
    { at: [x, -52] },
    paperText('', title, { at: [-136, 0], anchor: [0, 0.5] }),
    paperText(name, '', { at: [136, 0], anchor: [1, 0.5], fontSize: 32, bold: true }),
  );

export default () =>
  scorePopup(
    'goldbossendtips',
    part(goldbossendtips),
    [0xffd76a, 0xffc860],
    422000,
    [
      nightText('', '守住了', { at: [0, 590], fontSize: 32, bold: true }),
      row(
        'node_score',
        { at: [0, 462], size: [0, 180], spacingX: 12 },
        heading('text_score', '', { fontSize: 150, color: colour.straw, outline: { color: 0x9a4a16, width: 6 } }),
        node('', { size: [60, 60] }, heading('', 422009, { at: [0, -34], fontSize: 56 })),
      ),
      sprite('', pictures.chest, { at: [150, 182], scale: 1.3 }),
      hero('node_hero', { at: [-90, 96], scale: 0.82 }),
      sprite(
        'node_record',
        'ui/tag/6',
        { at: [-208, 400], size: [210, 66], angle: 10, active: false },
        nightText('', '新纪录', { at: [0, 2], fontSize: 42, bold: true }),
      ),
    ],
    [record('text_best', 422002, -157), record('text_today', 422003, 157)],
  );
