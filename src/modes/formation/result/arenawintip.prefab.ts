import { label, part, sprite } from '#engine/prefab';
import { arenawintip } from '#modes/formation/result/arenawintip';
import { leaderFace } from '#modes/formation/result/leaderface';
import { colour, paperText, paperTitle } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

const name = { widest: 180, fontSize: 25, bold: true } as const;

export default () =>
  popup(
    'arenawintip',
    part(arenawintip),
    { size: 'large', height: 560, title: '胜利' },
    sprite('', 'effect/rays', { at: [-200, 140], size: [300, 300], color: 0xffc860 }),
    leaderFace('leader_ours', { at: [-200, 140], scale: 1.5 }),
    leaderFace('leader_theirs', { at: [210, 130], scale: 1.1 }),
    paperText('text_ours', '', { ...name, at: [-200, 44] }),
    paperText('text_theirs', '', { ...name, at: [210, 44] }),
    paperText('text_before', '', { at: [0, 186], fontSize: 26, color: 0x8a6a44 }),
    label('text_rank', '', { at: [0, 130], size: [240, 70], family: 'title', fontSize: 54, color: colour.cinnabar }),
    paperTitle('text_rewards', '奖励', { at: [0, -24] }),
    goodsGrid('lv_rewards', { at: [0, -150], size: [600, 150] }),
  );
