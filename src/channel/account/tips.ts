import { type Own, takes } from '#ui/popups/named';

const tips = {
  showRegisterTip: takes('prefab/tips/registertip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
