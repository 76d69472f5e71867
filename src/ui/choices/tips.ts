import { type Own, opens } from '#ui/popups/named';

const tips = {
  showChooseTip: opens('prefab/tips/choosetip', 'data', 'func'),
  showOptionalItemsTip: opens('prefab/activity/optionalitemstip', 'data', 'callback'),
  showOneKeyTip: opens('prefab/tips/onekeytip', 'showType', 'showdata', 'func', 'maxCnt'),
  showOneKeyChooseTips: opens('prefab/tips/onekeychoosetip', 'data', 'func'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
