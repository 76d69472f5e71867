import { sdkmanager } from '#channel/sdkmanager';
import { storage } from '#engine/platform/storage';
import { tipsmanager } from '#ui/popups/tipsmanager';

const [REFUSE, AGREE] = [1, 2];

/** Whether the agreements are accepted, or the channel doesn't need that. If not, a popup asks the player. */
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
