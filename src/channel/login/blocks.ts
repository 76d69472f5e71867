import { editbox } from '#engine/build';
import { Control } from '#engine/control';
import type { EditBox } from '#engine/editbox';
import type { Node } from '#engine/node';
import { label, type Place, sprite, type Values } from '#engine/prefab';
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

/** An entry field on paper, with an icon before it when one is named. */
export function entry(name: string, options: Place & Values<EditBox>): Node {
  return editbox(name, {
    picture: 'ui/input/field',
    fontSize: 26,
    color: colour.brown,
    placeholderColor: 0xa08d72,
    ...options,
  });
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
