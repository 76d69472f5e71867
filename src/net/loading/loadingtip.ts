import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/loadingtip': loadingtip;
  }
}

/** Blocks all touches while the game waits for data; only code closes it. */
export class loadingtip extends basetip {
  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.setCanTouchMask(false);
  }
}
