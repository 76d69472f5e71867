import { label, node, part } from '#engine/prefab';
import { colour, iconButton } from '#ui/blocks';
import { CActivityIcon } from '#ui/icons/c_activityicon';

const name = (id: string, color: number, active: boolean) =>
  label(id, '', { at: [0, -2], size: [136, 36], fontSize: 26, bold: true, color, active });

export default () =>
  node(
    'c_activityicon',
    { size: [160, 68], with: part(CActivityIcon) },
    iconButton('btn_bg', 'ui/tab/off', { size: [160, 68] }),
    name('text_name', colour.cream, true),
    name('text_name_choose', colour.brown, false),
  );
