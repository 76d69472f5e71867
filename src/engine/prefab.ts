import type { Asset } from '#engine/asset';
import type { Class, Component } from '#engine/component';
import { Node } from '#engine/node';
import { ProgressBar } from '#engine/picture/progressbar';
import { Sprite } from '#engine/picture/sprite';
import { EditBox } from '#engine/text/editbox';
import { Label } from '#engine/text/label';
import { RichText } from '#engine/text/richtext';
import { TextBase } from '#engine/text/textbase';
import { Button } from '#engine/touch/button';
import { ScrollView } from '#engine/touch/scrollview';
import { Toggle } from '#engine/touch/toggle';

/** A prefab is a function that builds its tree; every call gives a new one. */
export type Prefab = () => Node;

/** Looks up interface texts by their number. */
export const texts = { of: (id: number): string => String(id) };

export interface Place {
  at?: readonly [x: number, y: number];
  size?: readonly [width: number, height: number];
  anchor?: readonly [x: number, y: number];
  scale?: number;
  angle?: number;
  opacity?: number;
  active?: boolean;
  /** Further components of the node. */
  with?: Component | readonly Component[];
}

export type Values<T> = Partial<Omit<T, keyof Component>>;

/** A component with its values: `part(itemcell, { count: 4 })`. */
export function part<T extends Component>(type: new () => T, values?: Values<T>): T {
  return Object.assign(new type(), values);
}

export function node(name: string, place: Place = {}, ...children: Node[]): Node {
  const made = put(new Node(name), place);
  for (const child of children) made.add(child);
  return made;
}

/** A prefab inside another one: `nested('icon_1', c_icon, { at: [0, 40] })`. */
export function nested(name: string, prefab: Prefab, place: Place = {}): Node {
  const made = put(instantiate(prefab), place);
  made.name = name;
  return made;
}

function put(made: Node, place: Place): Node {
  if (place.size) made.setSize(place.size[0], place.size[1]);
  if (place.anchor) made.setAnchor(place.anchor[0], place.anchor[1]);
  if (place.at) made.setPosition(place.at[0], place.at[1]);
  if (place.scale !== undefined) made.scale = place.scale;
  if (place.angle) made.angle = place.angle;
  if (place.opacity !== undefined) made.opacity = place.opacity;
  if (place.active === false) made.active = false;
  for (const component of [place.with ?? []].flat() as Component[]) made.attach(component);
  return made;
}

const PLACE = new Set(['at', 'size', 'anchor', 'scale', 'angle', 'opacity', 'active', 'with']);

/** Splits options into those of the node's place and those of the component. */
export function divide<T extends object>(options: Place & T): [Place, T] {
  const place: Record<string, unknown> = {};
  const values: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(options)) (PLACE.has(key) ? place : values)[key] = value;
  return [place as Place, values as T];
}

/** A picture, stretched to `size`; without a `size` the node gets the size of the picture. */
export function sprite(name: string, picture: string, options: Place & Values<Sprite> = {}, ...children: Node[]): Node {
  const [place, values] = divide<Values<Sprite>>(options);
  const made = node(name, place);
  const component = part(Sprite, { trimmed: !place.size, ...values });
  if (picture) component.picture = picture;
  made.attach(component);
  for (const child of children) made.add(child);
  return made;
}

/**
 * `text` may be the number of an interface text. With a `size` the letters shrink to its width, unless `overflow` says
 * otherwise. The lines are aligned by the `anchor`.
 */
export function label(name: string, text: string | number, options: Place & Values<Label> = {}): Node {
  return written(Label, name, text, options);
}

export function richtext(name: string, text: string | number, options: Place & Values<RichText> = {}): Node {
  return written(RichText, name, text, options);
}

function written<T extends TextBase>(
  type: new () => T,
  name: string,
  text: string | number,
  options: Place & Values<T>,
): Node {
  const [place, values] = divide<Values<T>>(options);
  const made = node(name, place);
  const usual = {
    text: typeof text === 'number' ? texts.of(text) : text,
    overflow: place.size ? 'shrink' : 'none',
    align: (['left', 'center', 'right'] as const)[Math.round(2 * made.anchorX)],
  };
  made.attach(Object.assign(new type(), usual, values));
  return made;
}

/** Prefix of a field's name -> what the field gets: a component, or (null) the node. Widgets add their own. */
export const fieldTypes: Record<string, Class<Component> | null> = {
  text: TextBase,
  txt: TextBase,
  rich: TextBase,
  label: TextBase,
  img: Sprite,
  btn: Button,
  bar: ProgressBar,
  lv: ScrollView,
  sv: ScrollView,
  edit: EditBox,
  input: EditBox,
  check: Toggle,
  node: null,
  mask: null,
  panel: null,
  tab: null,
};

/** Builds a prefab and gives the declared fields of its components their nodes. */
export function instantiate(prefab: Prefab | Asset<unknown>): Node {
  const build = typeof prefab === 'function' ? prefab : (prefab.data as Prefab);
  const root = build();
  bind(root);
  root.sealed = true;
  return root;
}

function bind(root: Node): void {
  for (const component of root.components) {
    for (const field of Object.keys(component)) {
      if (!field.includes('_') || component[field as keyof Component] !== undefined) continue;
      const type = fieldTypes[field.slice(0, field.indexOf('_'))];
      const found = seek(root, field);
      if (type === undefined) {
        if (found)
          throw new Error(`prefab "${root.name}": fieldTypes has no type for ${component.constructor.name}.${field}`);
        continue;
      }
      const value = found && type ? found.getComponent(type) : found;
      if (!value) {
        const what = found ? `is no ${type?.name}` : 'has no such node';
        throw new Error(`prefab "${root.name}": ${component.constructor.name}.${field} ${what}`);
      }
      Object.assign(component, { [field]: value });
    }
  }
  for (const child of root.children) if (!child.sealed) bind(child);
}

/** The first node with this name below `root`; prefabs inside it are not searched. */
export function seek(root: Node, name: string): Node | null {
  for (const child of root.children) if (child.name === name) return child;
  for (const child of root.children) {
    const found = child.sealed ? null : seek(child, name);
    if (found) return found;
  }
  return null;
}
