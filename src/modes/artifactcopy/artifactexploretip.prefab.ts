import { part } from '#engine/prefab';
import { artifactexploretip } from '#modes/artifactcopy/artifactexploretip';
import { errandTeam } from '#modes/errands/errandteam';
import { colour, goldButton, jadeButton, paperText, paperTitle } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import { goodsShelf } from '#ui/rewards/goodsshelf';

export default () =>
  popup(
    'artifactexploretip',
    part(artifactexploretip),
    { height: 820, title: 204071 },
    paperText('text_stage', '', { at: [0, 338], fontSize: 28, bold: true }),
    paperTitle('', 108013, { at: [0, 290] }),
    goodsShelf('goods_reward', { at: [-100, 216], size: 84, step: 100 }),
    paperTitle('', 204075, { at: [0, 130] }),
    paperText('text_conditionDesc', '', { at: [0, 88], size: [520, 34], fontSize: 24 }),
    errandTeam('team_people', { at: [0, -14] }),
    paperText('text_luck', '', { at: [0, -206], fontSize: 26, bold: true, color: colour.green }),
    jadeButton('btn_onekey', 204054, { at: [-140, -322], width: 240 }),
    goldButton('btn_explore', 204071, { at: [140, -322], width: 240 }),
  );
