import { type Own, opens, takes } from '#ui/popups/named';

const tips = {
  showNoticeTips: opens('prefab/login/noticetips'),
  showAgeTips: takes('prefab/login/agetip'),
  showLoginXYConfirm: opens('prefab/login/xyconfirmtip', 'callback', 'showBtn'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
