import { revivetip } from '#battle/result/revivetip';
import { row } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { adButton } from '#main/adverts/adbutton';
import { adsmanager } from '#main/adverts/adsmanager';
import { jadeButton, nightText, paperText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { popup } from '#ui/popups/popup';

const REVIVE = 7;

export default () => {
  const width = adsmanager.instance.isOpenAds(REVIVE) ? 184 : 240;
  return popup(
    'revivetip',
    part(revivetip),
    { size: 'medium', height: 420, title: '是否复活' },
    sprite(
      '',
      'ui/disc/6',
      { at: [0, 84], size: [124, 124] },
      nightText('text_time', '', { fontSize: 56, bold: true }),
    ),
    paperText('text_revivenum', '', { at: [0, -14], fontSize: 26 }),
    row(
      '',
      { at: [0, -120], size: [0, 108], spacingX: 4 },
      jadeButton('btn_1', '放弃复活', { width }),
      adButton('ad_revive', REVIVE, { width }),
      pricedButton('btn_2', '复活', 'gold', 'price_revive', { width }),
    ),
  );
};
