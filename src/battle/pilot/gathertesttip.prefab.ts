import { gathertesttip } from '#battle/pilot/gathertesttip';
import { node, part } from '#engine/prefab';
import { entryField, goldButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const rows = [
  ['edit_map', '战斗地图', '输入地图名'],
  ['edit_level', '怪物等级', '怪物等级1-N'],
  ['edit_time', '战斗时长（秒）', '输入秒数'],
  ['edit_skill', '战斗技能', '技能ID;技能ID;技能ID'],
  ['edit_buff', '战斗BUFF', 'buffID+buffLevel;buffID+buffLevel'],
] as const;

export default () =>
  popup(
    'gathertesttip',
    part(gathertesttip),
    { size: 'large', height: 620, title: '战斗配置' },
    ...rows.map(([name, title, placeholder], i) =>
      node(
        '',
        { at: [0, 206 - 82 * i] },
        paperText('', title, { at: [-136, 0], anchor: [1, 0.5], bold: true }),
        entryField(name, { at: [100, 0], size: [440, 66], placeholder }),
      ),
    ),
    goldButton('btn_start', 411633, { at: [0, -232] }),
  );
