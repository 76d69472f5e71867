import type { Defeat } from '#modes/formation/result/ends';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/battle/failtip': failtip;
  }
}

/** Why a battle was lost, and what helps most now. */
export class failtip extends basetip {
  override receive(_defeat: Defeat): void {}
}
