import type { Node } from '#engine/node';
import { label, type Place, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { colour } from '#ui/blocks';

/** Paper with a title, for what lies on the login screen itself. */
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

/** A word on coloured ground; its child "text" holds it. */
export function tag(name: string, picture: string, word: string, place: Place = {}): Node {
  return sprite(
    name,
    picture,
    { size: [64, 32], ...place },
    label('text', word, { fontSize: 18, color: colour.cream }),
  );
}
