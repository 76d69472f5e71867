import { sdkmanager } from '#channel/sdkmanager';
import { storage } from '#engine/platform/storage';
import { tipsmanager } from '#ui/popups/tipsmanager';

const [REFUSE, AGREE] = [1, 2];

/** Says whether the agreements are accepted, where the channel wants that; if not, the player is asked. */
export function agreed(): boolean {
  const sdk = sdkmanager.instance;
  if (!sdk.getNeedXy() || storage.get('xyIsGou') === 'true') return true;
  tipsmanager.instance.showLoginXYConfirm((answer: number) => {
    if (answer === REFUSE) sdk.exitGame('true');
    if (answer !== AGREE) return;
    storage.set('xyIsGou', 'true');
    sdk.requestPermissions();
  });
  return false;
}
