import type { Sound, SoundOptions } from '#engine/sounds/audio';
import type { Heat, Music } from '#engine/sounds/score';
import type { Studio } from '#engine/web/studio';

/** Seconds before its start at which a bar is mixed: a busy frame or a new instrument doesn't interrupt the music. */
const AHEAD = 1;
/** Most seconds that other music waits for the next bar line. */
const PATIENCE = 2.2;

/** Music, played bar by bar: so it can grow with a battle, and other music can take over at a bar line. */
export class Tune implements Sound {
  playing = true;
  heat: Heat = 1;
  #volume: number;
  #out: GainNode | undefined;
  /** When the next bar begins, by the clock of the audio context. */
  #due = 0;

  constructor(
    readonly music: Music,
    { volume, after }: SoundOptions,
    studio: Promise<Studio>,
  ) {
    this.#volume = volume;
    if (after instanceof Tune) this.#due = after.leave();
    else after?.stop();
    void studio.then((open) => this.#play(open));
  }

  get #now(): number {
    return this.#out?.context.currentTime ?? 0;
  }

  get volume(): number {
    return this.#volume;
  }
  set volume(value: number) {
    this.#volume = value;
    this.#out?.gain.setTargetAtTime(value, this.#now, 0.08);
  }

  stop(): void {
    this.#end(this.#now, 0.05);
  }

  /** Ends for other music, and returns when that begins: at the next bar line, if it is near. */
  leave(): number {
    const next = this.#due - this.music.bar;
    const line = next > this.#now + 0.1 ? next : this.#due;
    const isNear = line < this.#now + PATIENCE;
    this.#end(isNear ? line : this.#now, 0.15);
    return isNear ? line : this.#now + 0.3;
  }

  #end(time: number, fade: number): void {
    if (this.playing) this.#out?.gain.setTargetAtTime(0, time, fade);
    this.playing = false;
  }

  async #play(studio: Studio): Promise<void> {
    const { context } = studio;
    const out = new GainNode(context, { gain: this.#volume });
    this.#out = out;
    out.connect(studio.output);
    for (const notes of this.music.bars()) {
      if (!this.playing) return;
      const buffer = await studio.mix(notes.filter(({ heat }) => heat?.includes(this.heat) ?? true));
      if (!this.playing) return;
      const start = Math.max(this.#due, this.#now + 0.03);
      const source = new AudioBufferSourceNode(context, { buffer });
      source.connect(out);
      source.start(start);
      this.#due = start + this.music.bar;
      await reach(context, this.#due - AHEAD);
    }
  }
}

/** Waits for a time on the clock of the audio context: it stops when the sound is suspended. */
function reach(context: BaseAudioContext, time: number): Promise<void> {
  const clock = new ConstantSourceNode(context, { offset: 0 });
  clock.connect(context.destination);
  clock.start();
  clock.stop(time);
  return new Promise((done) => {
    clock.onended = () => done();
  });
}
