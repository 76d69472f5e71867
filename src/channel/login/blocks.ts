import type { Node } from '#engine/node';
import { label, type Place, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { colour } from '#ui/blocks';

/** A paper panel with a title, for the login screen. */
export function paper(name: string, title: string, options: Place, ...children: Node[]): Node {
  const [width, height] = options.size!;
  return sprite(
    name,
    'ui/panel/medium',
    { ...options, with: [new Control(), ...[options.with ?? []].flat()] },
    sprite('ribbon', 'ui/title/ribbon', { at: [0, height / 2 - 14], size: [Math.min(340, width), 84] }),
    label('title', title, { at: [0, height / 2 - 12], family: 'title', fontSize: 36, color: colour.cream }),
    ...children,
  );
}
