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
  /** Ends when this one begins: at a bar line, if both are music. */
  after?: Sound;
}

/** Without a screen sounds last as long as they should, unheard. */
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

/** Where sounds go; the browser puts its own output here. */
export const speaker = {
  start: (clip: AudioClip, options: SoundOptions): Sound => new Silence(clip, options),
};

/** An output of sound: one clip at a time, and single shots that mix. */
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

  /** The clip from its beginning; it takes over from what sounded here. */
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
