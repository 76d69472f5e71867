import { type Own, opens, takes } from '#ui/popups/named';

const tips = {
  showSelectHolyView: opens('prefab/holy/selectholyview', 'slotdata', 'idx', 'stoneBaseId'),
  showHolyInfoTip: takes('prefab/holy/holyinfotip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
