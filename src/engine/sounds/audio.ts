import type { Asset } from '#engine/asset';
import { Component } from '#engine/component';
import type { Heat, Music, Score } from '#engine/sounds/score';
import { wallTime } from '#engine/time/scheduler';

/** The address of a sound file, or notes to make the sound from. */
export type AudioClip = string | Score | Music;

/** A clip while it sounds. */
export interface Sound {
  readonly playing: boolean;
  volume: number;
  /** Music reads it at each bar. */
  heat?: Heat;
  stop(): void;
}

export interface SoundOptions {
  volume: number;
  loop: boolean;
  /** A sound that ends when this one begins: at a bar line, if both are music. */
  after?: Sound;
}

/** For tests and tools: lasts as long as the sound would, unheard. */
class Silence implements Sound {
  volume: number;
  #end: number;

  constructor(clip: AudioClip, { volume, loop, after }: SoundOptions) {
    after?.stop();
    this.volume = volume;
    const seconds = typeof clip === 'string' ? 1 : 'bars' in clip ? Number.POSITIVE_INFINITY : clip.seconds;
    this.#end = loop ? Number.POSITIVE_INFINITY : wallTime.now + seconds;
  }
  get playing(): boolean {
    return wallTime.now < this.#end;
  }
  stop(): void {
    this.#end = 0;
  }
}

/** Plays sounds; the web page puts its own function here. */
export const speaker = {
  start: (clip: AudioClip, options: SoundOptions): Sound => new Silence(clip, options),
};

/** Plays one clip at a time, and any number of single shots beside it. */
export class AudioSource extends Component {
  loop = false;
  clip: Asset | null = null;
  #volume = 1;
  #sound: Sound | undefined;

  get volume(): number {
    return this.#volume;
  }
  set volume(value: number) {
    this.#volume = value;
    if (this.#sound) this.#sound.volume = value;
  }

  set heat(value: Heat) {
    if (this.#sound) this.#sound.heat = value;
  }

  get playing(): boolean {
    return this.#sound?.playing ?? false;
  }

  /** Plays the clip from its beginning, in place of what was playing here. */
  play(): void {
    if (!this.clip) return;
    const options = { volume: this.#volume, loop: this.loop, after: this.#sound };
    this.#sound = speaker.start(this.clip.data as AudioClip, options);
  }

  stop(): void {
    this.#sound?.stop();
    this.#sound = undefined;
  }

  playOneShot(clip: Asset | null, volume = 1): void {
    if (clip) speaker.start(clip.data as AudioClip, { volume: volume * this.#volume, loop: false });
  }

  override onDestroy(): void {
    this.stop();
  }
}
