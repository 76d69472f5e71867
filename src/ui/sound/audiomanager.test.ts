import { beforeEach, expect, test } from 'vitest';
import { bundles, loadsSettled, makers } from '#engine/bundle';
import { storage } from '#engine/platform/storage';
import { AudioSource, speaker } from '#engine/sounds/audio';
import { wallTime } from '#engine/time/scheduler';
import { AssetType, resmanager } from '#startup/resmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

const log: string[] = [];
makers.set('AudioClip', { has: (path) => path.startsWith('audio/'), make: (path) => path });
bundles.define('sounds', {});

speaker.start = (clip, { volume, loop }) => {
  log.push(`${loop ? 'music' : 'sound'} ${String(clip).split('/').pop()} ${Number(volume.toFixed(1))}`);
  const sound = { playing: true, position: 0, volume, stop: () => Object.assign(sound, { playing: false }) };
  return sound;
};

const refs = (path: string) => resmanager.instance.getResources(AssetType.AudioClip, path)?.refs ?? 0;
let audio: audiomanager;
let music: AudioSource;

beforeEach(async () => {
  resmanager.instance.init();
  resmanager.instance.loadBundle('sounds', () => {});
  await loadsSettled();
  for (const key of ['bgMusic', 'effect']) storage.remove(key);
  audio = new audiomanager();
  music = new AudioSource();
  audio.setBgAudioSound(music);
  audio.setEffectSound(new AudioSource());
  log.length = 0;
});

async function play(path: string | null, volume?: number) {
  audio.playBgMusic(null, path, volume);
  await loadsSettled();
}

test('music that plays is neither loaded nor started again', async () => {
  await play(null);
  await play(AudioConfig.SCENE_CITY_MUSIC);
  expect([log.splice(0), refs(AudioConfig.SCENE_CITY_MUSIC), music.loop]).toEqual([['music jinjichang 1'], 1, true]);
  await play('audio/scene/boss', 0.5);
  await play('audio/scene/boss', 0.5);
  await play(null);
  expect(log).toEqual(['music boss 0.5', 'music jinjichang 1']);
});

test('home sounds like the place of the chosen chapter', async () => {
  await play(null);
  audio.setPlace(3);
  await play('audio/scene/boss');
  audio.setPlace(4);
  await play(null);
  expect(log).toEqual(['music jinjichang 1', 'music boss 1', 'music jinjichang4 1']);
});

test('of two requests under way the newest plays', async () => {
  audio.playBgMusic(null, 'audio/scene/boss');
  await play('audio/scene/caoyuan');
  expect(log).toEqual(['music caoyuan 1']);
});

test('switched on again, music is what the screen wants now; the switches are kept', async () => {
  await play('audio/scene/boss');
  audio.setBgAudioIsOpen(false);
  audio.setEffectSoundIsOpen(false);
  await play('audio/scene/caoyuan');
  audio.palyButtonEffect();
  audio.playPetSay('audio/pet/1');
  await loadsSettled();
  const next = new audiomanager();
  expect([music.playing, next.musicIsOpen, next.effectIsOpen]).toEqual([false, false, false]);
  audio.setBgAudioIsOpen(true);
  await loadsSettled();
  expect(log).toEqual(['music boss 1', 'music caoyuan 1']);
});

test('the next scene goes on with the music', async () => {
  await play('audio/scene/boss');
  const next = new AudioSource();
  audio.setBgAudioSound(next);
  await loadsSettled();
  expect([music.playing, next.playing, next.clip?.name]).toEqual([false, true, 'boss']);
});

test('a battle sound is heard once in a while, and softer when it comes again soon; others mix', async () => {
  const hit = 'audio/battle/hit';
  audio.playGatherEffect(hit);
  audio.playGatherEffect(hit);
  await loadsSettled();
  wallTime.advance(0.15);
  audio.playGatherEffect(hit);
  audio.palyButtonEffect(2);
  await loadsSettled();
  expect(log.splice(0)).toEqual(['sound hit 1', 'sound dianji2 1']);
  for (const pause of [0.1, 5]) {
    wallTime.advance(pause);
    audio.playGatherEffect(hit);
    await loadsSettled();
  }
  expect(log).toEqual(['sound hit 0.8', 'sound hit 1']);
});

test('a channel that plays music and voices itself is asked for them', async () => {
  const ask = (name: string) => (value: unknown) => log.push(`${name} ${value}`);
  audio.channel = {
    ...{ playBgMusic: ask('music'), resumeBgMusic: ask('resume'), stopBgMusic: () => log.push('stop') },
    ...{ setMusicVolume: ask('volume'), playPetSay: ask('voice'), stopPetSay: () => log.push('quiet') },
  };
  await play('audio/scene/boss');
  await play('audio/scene/boss');
  audio.setBgAudioIsOpen(false);
  await play('audio/scene/caoyuan');
  audio.setBgAudioIsOpen(true);
  audio.playPetSay('audio/pet/1');
  audio.palyButtonEffect();
  await loadsSettled();
  const asked = ['music audio/scene/boss', 'stop', 'resume audio/scene/caoyuan', 'voice audio/pet/1'];
  expect(log).toEqual([...asked, 'sound dianji1 1']);
});
