import { expect, test } from 'vitest';
import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { instantiate, label, node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';

class Cell extends Component {
  text_name!: Label;
}
class Popup extends Component {
  text_name!: Label;
  node_list!: Node;
  /** Filled later. */
  texts!: string[];
  title = '';
}

const cell = () => node('cell', { with: part(Cell) }, label('text_name', 'inner'));
const popup = () =>
  node(
    'popup',
    { with: part(Popup, { title: 'a' }) },
    instantiate(cell),
    node('node_list', {}, label('text_name', 'outer')),
  );

test('fields get the nodes of their own prefab, not those of prefabs inside it', () => {
  const root = instantiate(popup);
  expect(root.getComponent(Popup)!.text_name.text).toBe('outer');
  expect(root.find('cell')!.getComponent(Cell)!.text_name.text).toBe('inner');
  expect(instantiate(popup).getComponent(Popup)).not.toBe(root.getComponent(Popup));
});

class Slip extends Component {
  txet_name!: Label;
}

test('a declared field without its node, or without a type, stops the prefab and names both', () => {
  expect(() => instantiate(() => node('slip', { with: part(Slip) }, label('txet_name', '')))).toThrow(
    'prefab "slip": fieldTypes has no type for Slip.txet_name',
  );
  expect(() => instantiate(() => node('broken', { with: part(Popup) }, label('text_name', '')))).toThrow(
    'prefab "broken": Popup.node_list has no such node',
  );
});
