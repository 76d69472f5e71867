import type { Asset } from '#engine/asset';
import { Component } from '#engine/component';
import type { Score } from '#engine/sounds/score';
import { wallTime } from '#engine/time/scheduler';

/** The address of a sound file, or notes to make the sound from. */
export type AudioClip = string | Score;

/** A clip while it sounds. */
export interface Sound {
  readonly playing: boolean;
  /** Seconds into the clip. */
  readonly position: number;
  volume: number;
  stop(): void;
}

export interface SoundOptions {
  volume: number;
  loop: boolean;
  from: number;
}

/** Without a screen sounds last as long as they should, unheard. */
class Silence implements Sound {
  volume: number;
  #start: number;
  #stopped = false;

  constructor(
    readonly clip: AudioClip,
    readonly options: SoundOptions,
  ) {
    this.volume = options.volume;
    this.#start = wallTime.now - options.from;
  }
  get #length(): number {
    return typeof this.clip === 'string' ? 1 : this.clip.seconds;
  }
  get playing(): boolean {
    return !this.#stopped && (this.options.loop || wallTime.now - this.#start < this.#length);
  }
  get position(): number {
    return (wallTime.now - this.#start) % this.#length;
  }
  stop(): void {
    this.#stopped = true;
  }
}

/** Where sounds go; the browser puts its own output here. */
export const speaker = {
  start: (clip: AudioClip, options: SoundOptions): Sound => new Silence(clip, options),
};

/** An output of sound: one clip that can be paused and stopped, and single shots that mix. */
export class AudioSource extends Component {
  loop = false;
  #clip: Asset | null = null;
  #volume = 1;
  #sound: Sound | undefined;
  #paused = 0;

  get clip(): Asset | null {
    return this.#clip;
  }
  set clip(clip: Asset | null) {
    this.stop();
    this.#clip = clip;
  }

  get volume(): number {
    return this.#volume;
  }
  set volume(value: number) {
    this.#volume = value;
    if (this.#sound) this.#sound.volume = value;
  }

  get playing(): boolean {
    return this.#sound?.playing ?? false;
  }

  /** From where it was paused, otherwise from the beginning. */
  play(): void {
    this.#sound?.stop();
    if (!this.#clip) return;
    const options = { volume: this.#volume, loop: this.loop, from: this.#paused };
    this.#sound = speaker.start(this.#clip.data as AudioClip, options);
    this.#paused = 0;
  }

  pause(): void {
    if (!this.#sound?.playing) return;
    this.#paused = this.#sound.position;
    this.#sound.stop();
  }

  stop(): void {
    this.#sound?.stop();
    this.#sound = undefined;
    this.#paused = 0;
  }

  playOneShot(clip: Asset | null, volume = 1): void {
    if (clip) speaker.start(clip.data as AudioClip, { volume: volume * this.#volume, loop: false, from: 0 });
  }

  override onDestroy(): void {
    this.stop();
  }
}
