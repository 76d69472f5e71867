import { text } from '#data/text';
import type { Button } from '#engine/touch/button';
import { caption, dress } from '#ui/blocks';
import { systemmanager } from '#ui/systems/systemmanager';

/** Ten steps at once come with a level of the player, a row of `systemopen`. Before it the single step stands alone. */
export function offerTen(once: Button, ten: Button, gate: number, alone: number): void {
  const systems = systemmanager.instance;
  if (systems.getSystemOpenByLevel(gate) <= systems.playerLevel) return;
  ten.active = false;
  caption(once, text(alone));
  once.node.x = 0;
  dress(once, 'gold');
}
