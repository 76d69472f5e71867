import { label, node, part, sprite } from '#engine/prefab';
import { colour, iconButton } from '#ui/blocks';
import { CActivityIcon } from '#ui/icons/kinds/c_activityicon';

const SIZE = [124, 116] as const;
const name = (id: string, color: number, active: boolean) =>
  label(id, '', { at: [0, -36], size: [108, 30], fontSize: 23, bold: true, color, active });

export default () =>
  node(
    'c_activityicon',
    { size: SIZE, with: part(CActivityIcon) },
    iconButton('btn_bg', 'ui/tab/off', { size: SIZE }),
    sprite('img_icon', '', { at: [0, 15], size: [74, 74] }),
    name('text_name', colour.cream, true),
    name('text_name_choose', colour.brown, false),
  );
