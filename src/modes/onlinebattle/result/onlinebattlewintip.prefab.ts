import { counselRow } from '#battle/result/counsel';
import { label, node, part, sprite } from '#engine/prefab';
import { leaderFace } from '#modes/formation/result/leaderface';
import { boutRow } from '#modes/onlinebattle/result/boutrow';
import { onlinebattlewintip } from '#modes/onlinebattle/result/onlinebattlewintip';
import { colour, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const name = { widest: 220, fontSize: 26, bold: true } as const;
const score = { size: [230, 32], fontSize: 24, bold: true } as const;

export default () =>
  popup(
    'onlinebattlewintip',
    part(onlinebattlewintip),
    { size: 'large', height: 700 },
    sprite('', 'effect/rays', { at: [0, 214], size: [420, 260], color: 0xffc860, opacity: 120 }),
    leaderFace('leader_ours', { at: [-214, 216], scale: 1.3 }),
    leaderFace('leader_theirs', { at: [214, 216], scale: 1.3 }),
    paperText('', 204114, { at: [0, 268], fontSize: 24 }),
    label('text_result', '', { at: [0, 206], family: 'title', fontSize: 78, color: colour.cinnabar }),
    paperText('text_ours', '', { ...name, at: [-200, 124] }),
    paperText('text_theirs', '', { ...name, at: [200, 124] }),
    paperText('text_item1', '', { ...score, at: [-200, 88] }),
    paperText('text_item2', '', { ...score, at: [200, 88] }),
    node('node_bouts', {}, ...[8, -108, -224].map((y) => boutRow({ at: [0, y - 2] }))),
    node('node_advice', { at: [0, -292], size: [630, 0] }, counselRow('counsel_growth', {})),
  );
