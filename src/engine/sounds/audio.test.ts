import { expect, test } from 'vitest';
import { Asset } from '#engine/asset';
import { makers } from '#engine/bundle';
import { play } from '#engine/engine';
import { Node } from '#engine/node';
import { AudioSource, type SoundOptions, speaker } from '#engine/sounds/audio';

const clip = (path: string) => new Asset('AudioClip', path, makers.get('AudioClip')!.make(path));

test('a clip goes on from where it was paused and ends with its length, shots beside it', () => {
  const started: SoundOptions[] = [];
  const { start } = speaker;
  speaker.start = (sound, options) => {
    started.push(options);
    return start(sound, options);
  };
  const source = new Node('scene').addComponent(AudioSource, { volume: 0.5 });
  source.playOneShot(null);
  source.clip = clip('audio/ui/zhandoushibai');
  source.play();
  play(0.5);
  source.pause();
  play(5);
  expect(source.playing).toBe(false);
  source.play();
  source.playOneShot(clip('audio/ui/dianji1'), 0.4);
  play(0.5);
  expect(source.playing).toBe(true);
  play(0.5);
  expect(source.playing).toBe(false);
  expect(started.map(({ volume, from }) => [volume, Math.round(from * 10) / 10])).toEqual([
    [0.5, 0],
    [0.5, 0.5],
    [0.2, 0],
  ]);
  speaker.start = start;
});

test('music never ends by itself, but with its scene', () => {
  const scene = new Node('scene');
  const music = scene.addComponent(AudioSource, { loop: true });
  music.clip = clip('audio/scene/jinjichang');
  music.play();
  play(100, 1);
  expect(music.playing).toBe(true);
  scene.destroy();
  expect(music.playing).toBe(false);
});
