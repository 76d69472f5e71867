import { text } from '#data/text';
import type { Button } from '#engine/touch/button';
import { caption, dress } from '#ui/blocks';
import { systemmanager } from '#ui/systems/systemmanager';

/** The button for ten steps appears at a player level from `systemopen`; before that there is only the single one. */
export function offerTen(once: Button, ten: Button, gate: number, alone: number): void {
  const systems = systemmanager.instance;
  if (systems.getSystemOpenByLevel(gate) <= systems.playerLevel) return;
  ten.active = false;
  caption(once, text(alone));
  once.node.x = 0;
  dress(once, 'gold');
}
