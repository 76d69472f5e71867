import { engine } from '#engine/engine';
import { type Sound, type SoundOptions, speaker } from '#engine/sounds/audio';
import type { Score } from '#engine/sounds/score';
import { Studio } from '#engine/web/studio';
import { Tune } from '#engine/web/tune';

const files = new Map<string, Promise<AudioBuffer>>();
/** Freed together with the clip. */
const mixed = new WeakMap<Score, Promise<AudioBuffer>>();

let context: AudioContext | undefined;

/** Sounds are heard from the first touch on: browsers don't allow it earlier. */
export function startSound(): void {
  let unlocked: (studio: Studio) => void;
  const studio = new Promise<Studio>((done) => {
    unlocked = done;
  });
  const touched = () => {
    if (!context) {
      context = new AudioContext();
      unlocked(new Studio(context));
    }
    if (context.state !== 'running' && !document.hidden) void context.resume();
  };
  for (const type of ['pointerdown', 'pointerup', 'keydown']) addEventListener(type, touched, { capture: true });
  engine.root.on('app-hide', () => void context?.suspend());
  engine.root.on('app-show', () => void context?.resume());
  speaker.start = (clip, options) =>
    typeof clip !== 'string' && 'bars' in clip ? new Tune(clip, options, studio) : new Playing(clip, options, studio);
}

/** Music waits for the first touch or the end of a phone call; a short sound is heard at once or never. */
const isHeard = (loop: boolean): boolean => loop || context?.state === 'running';

class Playing implements Sound {
  playing: boolean;
  #volume: number;
  #gain: GainNode | undefined;
  #source: AudioBufferSourceNode | undefined;

  constructor(clip: string | Score, { volume, loop, after }: SoundOptions, studio: Promise<Studio>) {
    this.#volume = volume;
    after?.stop();
    this.playing = isHeard(loop);
    if (!this.playing) return;
    this.#begin(clip, loop, studio).catch((error) => {
      this.playing = false;
      console.warn(`cannot play ${typeof clip === 'string' ? clip : 'a sound'}:`, error);
    });
  }

  get volume(): number {
    return this.#volume;
  }
  set volume(value: number) {
    this.#volume = value;
    this.#fade(value, 0.08);
  }

  stop(): void {
    this.playing = false;
    this.#fade(0, 0.03);
    this.#source?.stop(context!.currentTime + 0.15);
  }

  #fade(volume: number, seconds: number): void {
    this.#gain?.gain.setTargetAtTime(volume, context!.currentTime, seconds);
  }

  async #begin(clip: string | Score, loop: boolean, open: Promise<Studio>): Promise<void> {
    const studio = await open;
    const buffer = await (typeof clip === 'string' ? fileOf(clip, studio.context) : mixOf(clip, studio));
    this.playing &&= isHeard(loop);
    if (!this.playing) return;
    this.#gain = new GainNode(studio.context, { gain: this.#volume });
    const { speeds = [1] } = typeof clip === 'string' ? {} : clip;
    const playbackRate = speeds[Math.floor(Math.random() * speeds.length)];
    this.#source = new AudioBufferSourceNode(studio.context, { buffer, loop, playbackRate });
    this.#source.connect(this.#gain).connect(studio.output);
    this.#source.onended = () => {
      this.playing = false;
    };
    this.#source.start();
  }
}

function mixOf(score: Score, studio: Studio): Promise<AudioBuffer> {
  const made = mixed.get(score) ?? studio.mix(score.notes);
  mixed.set(score, made);
  return made;
}

function fileOf(address: string, context: BaseAudioContext): Promise<AudioBuffer> {
  const loaded = files.get(address) ?? fetchFile(address, context);
  files.set(address, loaded);
  loaded.catch(() => files.delete(address));
  return loaded;
}

async function fetchFile(address: string, context: BaseAudioContext): Promise<AudioBuffer> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`status ${answer.status}`);
  return context.decodeAudioData(await answer.arrayBuffer());
}
