import { expect, test } from 'vitest';
import type { Node } from '#engine/node';
import { label, richtext } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { escapeText, RichText } from '#engine/text/richtext';
import { TextBase } from '#engine/text/textbase';

const linesOf = (node: Node) =>
  node.getComponent(TextBase)!.layout.lines.map((line) => line.spans.map((span) => span.text).join(''));

test('a label has its size in the call that sets its text', () => {
  const node = label('a', '战力', { fontSize: 20 });
  const text = node.getComponent(TextBase) as Label;
  expect(node.width).toBe(40);
  text.text = '战力战力\n一';
  expect([node.width, node.height]).toEqual([80, 2 * text.lineHeight]);
});

test.each([
  ['Zoë Ångström', 'Zoe Angstrom'],
  ['e\u0301', 'e'],
  ['❤\ufe0f', '❤'],
  ['👍🏽👨‍👩‍👧🇨🇳1️⃣', '一二三四'],
])('"%s" is as wide as "%s"', (text, plain) => {
  expect(label('a', text).width).toBe(label('a', plain).width);
});

test.each(['\n', '<br/>', '一 '])('a text of 200,000 times %j is laid out as far as anybody reads', (piece) => {
  const node = richtext('a', piece.repeat(200_000), { size: [40, 0], overflow: 'wrap' });
  expect(linesOf(node).length).toBeLessThan(1000);
});

test('lines break between Chinese characters, never before closing punctuation nor inside a word', () => {
  const node = label('a', '一二三四五，六七 level 八', { size: [104, 0], fontSize: 20, overflow: 'wrap' });
  expect(linesOf(node)).toEqual(['一二三四', '五，六七 ', 'level 八']);
});

test('a name takes no more than its room: its letters get a little smaller, then its end is left out', () => {
  const shown = ['一二三四', '一二三四五六', '一二三四五六七八九十'].map((name) => {
    const node = label('a', name, { fontSize: 20, widest: 100 });
    return [linesOf(node)[0], node.width, Math.round(20 * node.getComponent(TextBase)!.fit)];
  });
  expect(shown).toEqual([
    ['一二三四', 80, 20],
    ['一二三四五六', 100, 17],
    ['一二三四五…', 100, 17],
  ]);
});

test('rich text nests its tags; text from outside stays text', () => {
  const name = '<color=#ff0000>&';
  const node = richtext(
    'a',
    `甲<color=#00ff00>乙<outline color=#000000 width=2>丙</outline></color><br/>${escapeText(name)}`,
  );
  const [first, second] = node.getComponent(RichText)!.layout.lines;
  expect(first.spans.map((s) => [s.text, s.color, s.outline?.width])).toEqual([
    ['甲', 0xffffff, undefined],
    ['乙', 0x00ff00, undefined],
    ['丙', 0x00ff00, 2],
  ]);
  expect(second.spans.map((s) => s.text).join('')).toBe(name);
});
