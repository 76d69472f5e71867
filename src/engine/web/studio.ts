import { RATE } from '#engine/sounds/instruments';
import type { Note } from '#engine/sounds/score';

/** Turns notes into sounds, in a worker. */
export class Studio {
  /** All that should be heard is connected to it. */
  readonly output: AudioNode;
  readonly #workshop = new Worker(new URL('./workshop.ts', import.meta.url), { type: 'module' });

  constructor(readonly context: BaseAudioContext) {
    this.output = limited(context);
  }

  mix(notes: readonly Note[]): Promise<AudioBuffer> {
    const { port1, port2 } = new MessageChannel();
    this.#workshop.postMessage(notes, [port2]);
    return new Promise((done) => {
      port1.onmessage = ({ data }: MessageEvent<Float32Array<ArrayBuffer>>) => {
        port1.close();
        const buffer = new AudioBuffer({ length: data.length, sampleRate: RATE });
        buffer.copyToChannel(data, 0);
        done(buffer);
      };
    });
  }
}

/** Limits how loud all sounds are together. */
function limited(context: BaseAudioContext): AudioNode {
  const bright = new BiquadFilterNode(context, { type: 'highshelf', frequency: 2200, gain: 5 });
  const limit = new DynamicsCompressorNode(context, { threshold: -9, knee: 6, ratio: 12, attack: 0.002, release: 0.2 });
  // Remaining peaks are bent, not cut: from three quarters of full loudness on.
  const curve = Float32Array.from({ length: 1025 }, (_, i) => {
    const wave = i / 256 - 2;
    const over = Math.max(0, Math.abs(wave) - 0.75);
    return Math.sign(wave) * (Math.min(Math.abs(wave), 0.75) + 0.25 * Math.tanh(4 * over));
  });
  const half = new GainNode(context, { gain: 0.5 });
  bright.connect(limit).connect(half).connect(new WaveShaperNode(context, { curve })).connect(context.destination);
  return bright;
}
