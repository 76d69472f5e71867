import { expect, test } from 'vitest';
import { Asset } from '#engine/asset';
import { play } from '#engine/engine';
import { Node } from '#engine/node';
import { AudioSource, type SoundOptions, speaker } from '#engine/sounds/audio';
import type { Score } from '#engine/sounds/score';

const clip = (seconds: number) => new Asset('AudioClip', '', { seconds, notes: [] } satisfies Score);

test('a clip goes on from where it was paused and ends with its length, shots beside it', () => {
  const started: SoundOptions[] = [];
  const { start } = speaker;
  speaker.start = (sound, options) => {
    started.push(options);
    return start(sound, options);
  };
  const source = new Node('scene').addComponent(AudioSource, { volume: 0.5 });
  source.playOneShot(null);
  source.clip = clip(1.3);
  source.play();
  play(0.5);
  source.pause();
  play(5);
  expect(source.playing).toBe(false);
  source.play();
  source.playOneShot(clip(0.1), 0.4);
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
  music.clip = clip(60);
  music.play();
  play(100, 1);
  expect(music.playing).toBe(true);
  scene.destroy();
  expect(music.playing).toBe(false);
});
