import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import { caption, colour } from '#ui/blocks';
import { systemmanager } from '#ui/systems/systemmanager';

/** Ten steps at once come with a level of the player, a row of `systemopen`. Before it the single step stands alone. */
export function offerTen(once: Button, ten: Button, gate: number, alone: number): void {
  const systems = systemmanager.instance;
  if (systems.getSystemOpenByLevel(gate) <= systems.playerLevel) return;
  ten.active = false;
  caption(once, text(alone));
  once.node.x = 0;
  once.node.getComponent(Sprite)!.picture = 'ui/button/gold';
  once.node.find('text_btn')!.getComponent(TextBase)!.color = colour.onGold;
}
