import { type Own, opens } from '#ui/popups/named';

const tips = {
  showPayDaminChangetips: opens('prefab/tips/paydaminchangetips'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
