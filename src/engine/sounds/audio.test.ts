import { expect, test } from 'vitest';
import { Asset } from '#engine/asset';
import { play } from '#engine/engine';
import { Node } from '#engine/node';
import { type AudioClip, AudioSource, speaker } from '#engine/sounds/audio';

const clip = (data: AudioClip) => new Asset('AudioClip', 'clip', data);

test('a clip ends with its length or with the next one; shots sound beside it', () => {
  const heard: [seconds: number, volume: number][] = [];
  const { start } = speaker;
  speaker.start = (sound, options) => {
    heard.push([(sound as { seconds: number }).seconds, options.volume]);
    return start(sound, options);
  };
  const source = new Node('scene').addComponent(AudioSource, { volume: 0.5 });
  source.playOneShot(null);
  source.clip = clip({ seconds: 2, notes: [] });
  source.play();
  play(1.5);
  source.playOneShot(clip({ seconds: 9, notes: [] }), 0.4);
  expect(source.playing).toBe(true);
  source.clip = clip({ seconds: 1, notes: [] });
  source.play();
  play(0.8);
  expect(source.playing).toBe(true);
  play(0.5);
  expect(source.playing).toBe(false);
  expect(heard).toEqual([
    [2, 0.5],
    [9, 0.2],
    [1, 0.5],
  ]);
  speaker.start = start;
});

test('music never ends by itself, but with its scene', () => {
  const scene = new Node('scene');
  const music = scene.addComponent(AudioSource, { clip: clip({ bar: 2, bars: () => [] }) });
  music.play();
  play(100, 1);
  expect(music.playing).toBe(true);
  scene.destroy();
  expect(music.playing).toBe(false);
});
