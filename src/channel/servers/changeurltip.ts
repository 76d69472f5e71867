import { sdkmanager } from '#channel/sdkmanager';
import { storage } from '#engine/platform/storage';
import { configEnum } from '#startup/urlconfig';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { choicecell } from './choicecell';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/login/changeurltip': changeurltip;
  }
}

/** For developers: restarts the client as another channel. */
export class changeurltip extends basetip {
  lv_scroll!: pxlistview;

  override start(): void {
    const channels = Object.entries(configEnum.getGameConfigList()).filter(([, config]) => config?.isAllowChange);
    const current = storage.get('trwk_channel') ?? String(configEnum.getChannel());
    this.lv_scroll.show(channels, choicecell, (cell, [id, config]) =>
      cell.fill(config?.name ?? id, id === current, () => {
        storage.set('trwk_channel', id);
        sdkmanager.instance.resetGame();
      }),
    );
  }
}
