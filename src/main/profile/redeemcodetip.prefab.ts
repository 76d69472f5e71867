import { part, texts } from '#engine/prefab';
import { redeemcodetip } from '#main/profile/redeemcodetip';
import { entryField, goldButton, smallJadeButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'redeemcodetip',
    part(redeemcodetip),
    { size: 'small', height: 330, title: 420004 },
    entryField('edit_box', {
      at: [0, 44],
      size: [430, 80],
      fontSize: 30,
      maxLength: 32,
      placeholder: texts.of(145001),
      returnKey: 'done',
    }),
    goldButton('btn_gift', 134004, { at: [0, -76], width: 240 }),
    smallJadeButton('btn_addQQ', 400001, { at: [-180, -76], active: false }),
  );
