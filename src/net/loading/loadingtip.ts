import { basetip } from '#ui/popups/basetip';

/** Keeps all touches while the game waits for data; only code closes it. */
export class loadingtip extends basetip {
  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.setCanTouchMask(false);
  }
}
