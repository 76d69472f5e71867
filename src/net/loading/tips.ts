import type { Own } from '#ui/popups/named';
import { Single } from '#ui/popups/single';

const loading = new Single('prefab/tips/loadingtip');

const tips = {
  showLoadingTip(): void {
    if (!loading.tip) loading.open();
  },
  hideLoadingTip: (): void => loading.close(),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
