import { beforeAll, expect, test, vi } from 'vitest';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { hasPicture } from '#engine/picture/spriteframe';
import { node, part } from '#engine/prefab';
import { AudioSource } from '#engine/sounds/audio';
import { Label } from '#engine/text/label';
import { audiomanager } from '#ui/sound/audiomanager';
import { loadGame } from '#ui/testing';
import { uihelper } from '#ui/uihelper';

const ui = uihelper.instance;

beforeAll(loadGame);

test('every quality, awake level and kind has a picture, also past the last one', () => {
  expect(ui.getIconBottomRes(5)).toBe('ui/ground/5');
  expect(ui.getIconBottomRes(5, 7)).toBe('ui/ground/6');
  expect([-2, 0, 3, 12].map((quality) => ui.getPetIconFgRes(quality))).toEqual(
    [1, 1, 3, 8].map((quality) => `ui/frame/${quality}`),
  );
  expect([5, 6, 11].map((star) => ui.getFashionStarRes(star))).toEqual(['ui/star/5', 'ui/star/6', 'ui/star/7']);
  const families = Object.entries(ui).filter(([name]) => /^get.*(Res|Quality)$/.test(name));
  expect(families.length).toBeGreaterThan(10);
  for (const [name, family] of families) {
    for (const value of [Number.NaN, 0, 1, 4, 99]) expect(hasPicture(family(value)), `${name}(${value})`).toBe(true);
  }
  for (const id of [1, 999]) {
    expect(hasPicture(ui.getFaceResByID(id))).toBe(true);
    expect(hasPicture(`icon/headframe/${ui.getFaceFrameResByID(id)}`)).toBe(true);
  }
});

test('a node gets one red point, hidden until something waits', () => {
  const tab = engine.scene!.add(node('tab'));
  const seen: unknown[] = [];
  for (const scale of [0, 2]) ui.addRedPoint(tab, { x: 30, y: 20 }, scale, (point) => seen.push(point));
  expect(tab.children).toEqual([tab.store.redPoint]);
  expect(seen).toEqual([tab.store.redPoint, tab.store.redPoint]);
  expect(tab.store.redPoint).toMatchObject({ name: 'redPoint', active: false, scale: 1, x: 30, y: 20 });
  tab.store.redPoint!.active = true;
  play(2.5);
  expect(tab.store.redPoint!.children.length).toBe(2);
  play(2);
  expect(tab.store.redPoint!.children.length).toBe(1);
});

test('a count-up ends on its number; a second one takes over', () => {
  const label = part(Label);
  engine.scene!.add(node('count', { with: label }));
  const [first, second] = [vi.fn(), vi.fn()];
  ui.createLabelChangeAct(label, 0, 10, 1, '战力{0}', first);
  expect(label.text).toBe('战力0');
  play(0.52);
  expect(label.text).toBe('战力5');
  ui.createLabelChangeAct(label, 5, 2500000, 0.5, '', second, true);
  play(0.6);
  expect(label.text).toBe('250万');
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
  ui.createFloatLabelChangeAct(label, 1.5, 1.2, 0.1);
  play(0.06);
  expect(label.text).toBe('1.35');
});

test('a hero speaks above the lowered music; only its own button ends the line', async () => {
  const audio = audiomanager.instance;
  const [music, voice] = engine.scene!.components.filter((one) => one instanceof AudioSource);
  const heard = async () => {
    await loadsSettled();
    return [voice.playing, music.volume];
  };
  const hero = clientdb.instance.getData('pet')![10001];
  const [first, second] = [node('first'), node('second')];
  audio.playBgMusic();
  ui.playPetSay(first, hero);
  expect(await heard()).toEqual([true, 1 / 3]);
  ui.playPetSay(second, { getBase: () => hero });
  ui.stopPetSay(first);
  expect(await heard()).toEqual([true, 1 / 3]);
  play(1.1);
  expect(await heard()).toEqual([true, 1 / 3]);
  play(0.2);
  expect(await heard()).toEqual([false, 1]);

  // Stopped before the clip was loaded.
  ui.playPetSay(first, hero);
  ui.stopPetSay(first);
  expect(await heard()).toEqual([false, 1]);
  audio.setEffectSoundIsOpen(false);
  ui.playPetSay(first, hero);
  expect(await heard()).toEqual([false, 1]);
  audio.setEffectSoundIsOpen(true);
});
