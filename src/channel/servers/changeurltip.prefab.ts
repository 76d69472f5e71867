import { changeurltip } from '#channel/servers/changeurltip';
import { choiceList } from '#channel/servers/choicelist';
import { part } from '#engine/prefab';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'changeurltip',
    part(changeurltip),
    { size: 'medium', height: 760, title: '切换登录服' },
    choiceList('lv_scroll', [520, 630], { at: [0, -12] }),
  );
