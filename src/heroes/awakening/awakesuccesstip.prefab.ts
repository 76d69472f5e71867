import { nested, node, part } from '#engine/prefab';
import { awakeMark } from '#heroes/awakening/awakemark';
import { awakesuccesstip } from '#heroes/awakening/awakesuccesstip';
import { risenTip } from '#heroes/training/risen';
import { changeRow } from '#ui/attributes/changerow';
import { heading } from '#ui/blocks';
import skillicon from '#ui/icons/kinds/c_skillicon.prefab';

export default () => {
  const tip = risenTip('awakesuccesstip', part(awakesuccesstip), '觉醒成功', 5);
  const more = [
    awakeMark('node_starnow', { at: [-150, 96], mark: 40 }),
    awakeMark('node_starnext', { at: [150, 96], mark: 40 }),
    changeRow('eft_support', { at: [0, -182] }),
    changeRow('eft_grade', { at: [0, -234] }),
    node(
      'node_skill',
      { at: [240, 300] },
      nested('node_icon', skillicon),
      heading('text_skillName', '', { at: [0, -74], size: [180, 40], fontSize: 30 }),
    ),
  ];
  for (const one of more) tip.find('node_show')!.add(one);
  return tip;
};
