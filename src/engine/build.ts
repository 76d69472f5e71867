import type { Component } from '#engine/component';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { divide, label, node, type Place, part, sprite, type Values } from '#engine/prefab';
import { EditBox } from '#engine/text/editbox';
import { Button } from '#engine/touch/button';
import { ScrollView } from '#engine/touch/scrollview';
import { Toggle } from '#engine/touch/toggle';

function made<T extends Component>(type: new () => T) {
  return (name: string, options: Place & Values<T> = {}, ...children: Node[]): Node => {
    const [place, values] = divide<Values<T>>(options);
    return node(name, { ...place, with: [part(type, values), ...[place.with ?? []].flat()] }, ...children);
  };
}

/** A button; its children are what it shows. */
export const button = made(Button);
/** A check box; its child "mark" shows while checked. */
export const toggle = made(Toggle);

function placed(type: Layout['type']) {
  const build = made(Layout);
  return (name: string, options: Place & Values<Layout> = {}, ...children: Node[]): Node => {
    const list = build(name, { resize: 'container', ...options, type }, ...children);
    list.getComponent(Layout)!.apply();
    return list;
  };
}

/** Children side by side; the node takes their width unless `resize` is 'none'. */
export const row = placed('row');
/** Children one below another; the node takes their height unless `resize` is 'none'. */
export const column = placed('column');
/** Lines of `count` children; the node takes their height unless `resize` is 'none'. */
export const grid = placed('grid');

type ScrollOptions<T> = Place & Values<T> & { as?: new () => T };

/** A scroll view. Without `content` it gets an empty column, or an empty row if it scrolls sideways. */
export function scroll<T extends ScrollView = ScrollView>(
  name: string,
  options: ScrollOptions<T>,
  content?: Node,
): Node {
  const [place, { as, ...values }] = divide<Values<T> & { as?: new () => T }>(options);
  const component = Object.assign(new (as ?? ScrollView)(), values);
  const { vertical, horizontal } = component;
  const inside = content ?? (vertical ? column('content') : row('content'));
  const [width, height] = place.size ?? [0, 0];
  // The content is anchored where scrolling begins, so that it grows away from that edge.
  inside.setAnchor(horizontal ? 0 : 0.5, vertical ? 1 : 0.5);
  inside.setPosition(horizontal ? -width / 2 : 0, vertical ? height / 2 : 0);
  inside.setSize(inside.width || width, inside.height || height);
  inside.getComponent(Layout)?.apply();
  const view = node('view', { size: [width, height], with: part(Clip) }, inside);
  const list = node(name, place, view);
  list.attach(component);
  return list;
}

interface EntryOptions {
  /** Path of the background picture. */
  picture?: string;
  fontSize?: number;
}

/** An entry field; the text keeps a little room to the edges. */
export function editbox(name: string, options: Place & Values<EditBox> & EntryOptions): Node {
  const [place, { picture = '', fontSize = 24, ...values }] = divide<Values<EditBox> & EntryOptions>(options);
  const [width, height] = place.size ?? [0, 0];
  const text = values.multiline
    ? label('text', '', { at: [0, height / 2 - 12], anchor: [0.5, 1], size: [width - 32, 0], overflow: 'wrap' })
    : label('text', '', { size: [width - 32, height] });
  const field = picture ? sprite(name, picture, place, text) : node(name, place, text);
  Object.assign(field.find('text')!.components[0], { fontSize, align: 'left' });
  field.attach(part(EditBox, values));
  if (values.multiline) field.attach(new Clip());
  return field;
}
