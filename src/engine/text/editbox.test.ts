import { expect, test } from 'vitest';
import { editbox, toggle } from '#engine/build';
import { node } from '#engine/prefab';
import { showScene, tap } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { Toggle } from '#engine/touch/toggle';

test.each([
  ['text', { maxLength: 4 }, 'abc😀', 'abc', 'abc'],
  ['text', {}, 'one\ntwo', 'one two', 'one two'],
  ['number', {}, '-1a2-3', '-123', '-123'],
  ['phone', {}, '+86 (139)', '+86139', '+86139'],
  ['password', {}, 'secret', 'secret', '●●●●●●'],
] as const)('entry of a %s %j', (entry, options, typed, text, shown) => {
  const made = editbox('edit', { size: [200, 40], entry, ...options });
  showScene(made);
  const box = made.getComponent(EditBox)!;
  box.type(typed);
  expect([box.text, box.label!.text]).toEqual([text, shown]);
});

test('a tap begins the editing; it ends once, also when the field is hidden', () => {
  const made = editbox('edit', { size: [200, 40], placeholder: 'name' });
  showScene(made);
  const box = made.getComponent(EditBox)!;
  const log: string[] = [];
  made.on('text-changed', (text) => log.push(`changed ${text}`));
  made.on('editing-ended', (text) => log.push(`ended ${text}`));
  expect(box.label!.text).toBe('name');
  tap();
  expect(box.focused).toBe(true);
  box.text = 'by code';
  box.type('typed');
  box.finish();
  box.finish();
  tap();
  made.active = false;
  expect(log).toEqual(['changed typed', 'ended typed', 'ended typed']);
  made.active = true;
  box.readOnly = true;
  box.type('no');
  expect([box.text, box.focused]).toEqual(['typed', false]);
});

test('a press turns a check box over and tells; code that sets it stays silent', () => {
  const made = toggle('check', { size: [80, 80], checked: true }, node('mark'));
  showScene(made);
  const log: unknown[] = [];
  made.on('toggle', (checked) => log.push(checked, made.find('mark')!.active));
  made.getComponent(Toggle)!.checked = false;
  expect(made.find('mark')!.active).toBe(false);
  tap();
  expect(log).toEqual([true, true]);
});
