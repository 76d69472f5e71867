import { counselRow } from '#battle/result/counsel';
import { node, part } from '#engine/prefab';
import { failtip } from '#modes/formation/result/failtip';
import { leaderFace } from '#modes/formation/result/leaderface';
import { bar, nightText, paperText, paperTitle, thinOutline } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const power = { size: [220, 34], fontSize: 25, bold: true } as const;

export default () =>
  popup(
    'failtip',
    part(failtip),
    { size: 'large', height: 784, title: '战败' },
    leaderFace('leader_ours', { at: [-230, 262], scale: 1.2 }),
    leaderFace('leader_theirs', { at: [230, 262], scale: 1.2 }),
    paperText('text_ours', '', { ...power, at: [-210, 182] }),
    paperText('text_theirs', '', { ...power, at: [210, 182] }),
    paperText('text_title', '', { at: [0, 290], size: [320, 40], fontSize: 29, bold: true }),
    bar(
      'bar_left',
      'red',
      { at: [0, 238], width: 300, height: 34 },
      nightText('text_left', '', { fontSize: 22, bold: true, outline: thinOutline }),
    ),
    paperTitle('', 204020, { at: [0, 116] }),
    node('node_counsels', { at: [0, 22] }, ...[0, 1, 2].map((i) => counselRow('counsel', { at: [0, -136 * i] }, !i))),
  );
