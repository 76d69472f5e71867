import { activitychoosetip37 } from '#activity/optional/activitychoosetip37';
import { part } from '#engine/prefab';
import { goldButton, jadeButton } from '#ui/blocks';
import { choiceList } from '#ui/lists/choicelist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'activitychoosetip37',
    part(activitychoosetip37),
    { height: 414, title: 400421 },
    choiceList('lv_item', { at: [0, 40], explains: false }),
    jadeButton('btn_cancel', 101294, { at: [-120, -130] }),
    goldButton('btn_ok', 101295, { at: [120, -130] }),
  );
