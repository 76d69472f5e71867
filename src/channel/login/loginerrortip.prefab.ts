import { loginerrortip } from '#channel/login/loginerrortip';
import { part } from '#engine/prefab';
import { goldButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'loginerrortip',
    part(loginerrortip),
    { size: 'small', height: 380, title: 100069 },
    paperText('text_msg', '', { at: [0, 40], size: [440, 0], overflow: 'wrap', fontSize: 26 }),
    goldButton('btn_confirm', 100072, { at: [0, -116] }),
  );
