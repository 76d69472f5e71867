import { expect, test } from 'vitest';
import '#art/picture';
import { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { sprite } from '#engine/prefab';
import { PxLabel } from '#ui/nodes/pxlabel';
import { PxRichText } from '#ui/nodes/pxrichtext';
import { PxSprite } from '#ui/nodes/pxsprite';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

test('a picture replaces another one only when it exists', () => {
  const icon = sprite('img_icon', 'ui/mark/tick');
  replaceSpriteFrame(icon, 'ui/mark/lock.png');
  replaceSpriteFrame(icon, 'ui/none/none');
  replaceSpriteFrame(new Node(), 'ui/mark/lock');
  replaceSpriteFrame(null, 'ui/mark/lock');
  expect(icon.getComponent(Sprite)!.frame?.path).toBe('ui/mark/lock');
  expect([icon.width, new PxSprite('ui/mark/tick').width, new PxSprite().width]).toEqual([56, 48, 0]);
});

test('texts made by code know their size at once', () => {
  const count = new PxLabel(12, 20);
  const { width } = count;
  count.string = 1234;
  expect(count.width).toBeGreaterThan(width * 1.5);
  count.setOutLine(0, 2);
  expect(count.getLabelComponent().outline).toEqual({ color: 0, width: 2 });
  count.setOutLine(0, 0);
  expect(count.getLabelComponent().outline).toBeUndefined();

  const help = new PxRichText('<color=#ff0000>一二三四五六七八</color>', 20);
  expect(help.labelSize.height).toBe(20);
  help.maxWidth = 85;
  expect(help.labelSize).toEqual({ width: 85, height: 40 });
});
