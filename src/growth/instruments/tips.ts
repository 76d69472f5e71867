import { type Own, opens } from '#ui/popups/named';

const tips = {
  showFaQiSelTips: opens('prefab/faqi/faqiseltips', 'call', 'battleType'),
  showEquptInfo: opens('prefab/faqi/faqiequipinfotips', 'faqiId', 'isShow'),
  showCardPoolLv: opens('prefab/faqi/faqiupstarcardpool'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
