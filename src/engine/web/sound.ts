import { engine } from '#engine/engine';
import { type AudioClip, type Sound, type SoundOptions, speaker } from '#engine/sounds/audio';
import type { Note, Score, Tone } from '#engine/sounds/score';

interface Voice {
  wave: OscillatorType;
  /** Share of the pitch and loudness of each partial. */
  partials: readonly (readonly [ratio: number, gain: number])[];
  attack: number;
  /** Fades at the end instead of dying away from the start. */
  held?: boolean;
}

const voices: Record<Exclude<Tone, 'noise'>, Voice> = {
  bell: {
    wave: 'sine',
    partials: [
      [1, 0.8],
      [2.01, 0.25],
      [4.1, 0.08],
    ],
    attack: 0.004,
  },
  pluck: {
    wave: 'triangle',
    partials: [
      [1, 0.8],
      [2, 0.2],
      [3.005, 0.07],
    ],
    attack: 0.003,
  },
  flute: {
    wave: 'sine',
    partials: [
      [1, 0.85],
      [2, 0.12],
    ],
    attack: 0.09,
    held: true,
  },
  wood: {
    wave: 'sine',
    partials: [
      [1, 0.7],
      [2.7, 0.3],
    ],
    attack: 0.001,
  },
  drum: { wave: 'sine', partials: [[1, 1]], attack: 0.002 },
};

/** Enough for our soft tones, and half the memory of the usual rate. */
const RATE = 24000;

const files = new Map<string, Promise<AudioBuffer>>();
/** Freed with the clip that nobody uses any more. */
const scores = new WeakMap<Score, Promise<AudioBuffer>>();

let context: AudioContext | undefined;
let output: AudioNode;

/** Sounds reach the loudspeaker from the first touch on: browsers allow it no sooner. */
export function startSound(): void {
  let unlocked: (context: AudioContext) => void;
  const ready = new Promise<AudioContext>((done) => {
    unlocked = done;
  });
  const touched = () => {
    if (!context) {
      context = new AudioContext();
      // Many hits at once stay below the limit.
      output = new DynamicsCompressorNode(context);
      output.connect(context.destination);
      unlocked(context);
    }
    if (context.state !== 'running' && !document.hidden) void context.resume();
  };
  for (const type of ['pointerdown', 'pointerup', 'keydown']) addEventListener(type, touched, { capture: true });
  engine.root.on('app-hide', () => void context?.suspend());
  engine.root.on('app-show', () => void context?.resume());
  speaker.start = (clip, options) => new Playing(clip, options, ready);
}

class Playing implements Sound {
  playing = true;
  #volume: number;
  #gain: GainNode | undefined;
  #source: AudioBufferSourceNode | undefined;
  #began = 0;

  constructor(clip: AudioClip, options: SoundOptions, ready: Promise<AudioContext>) {
    this.#volume = options.volume;
    // Music waits for the first touch, short sounds are over by then.
    if (!context && !options.loop) this.playing = false;
    else
      this.#begin(clip, options, ready).catch((error) => {
        this.playing = false;
        console.warn(`cannot play ${typeof clip === 'string' ? clip : 'a sound'}: ${error?.message ?? error}`);
      });
  }

  get position(): number {
    const length = this.#source?.buffer?.duration;
    return context && length ? (context.currentTime - this.#began) % length : 0;
  }

  get volume(): number {
    return this.#volume;
  }
  set volume(value: number) {
    this.#volume = value;
    this.#gain?.gain.setTargetAtTime(value, context!.currentTime, 0.08);
  }

  stop(): void {
    this.playing = false;
    if (!context || !this.#source) return;
    this.#gain?.gain.setTargetAtTime(0, context.currentTime, 0.03);
    this.#source.stop(context.currentTime + 0.15);
  }

  async #begin(clip: AudioClip, { loop, from }: SoundOptions, ready: Promise<AudioContext>): Promise<void> {
    const context = await ready;
    const buffer = await bufferOf(clip, context);
    if (!this.playing) return;
    this.#gain = new GainNode(context, { gain: this.#volume });
    this.#source = new AudioBufferSourceNode(context, { buffer, loop });
    this.#source.connect(this.#gain).connect(output);
    this.#source.onended = () => {
      this.playing = false;
      this.#gain?.disconnect();
    };
    this.#began = context.currentTime - from;
    this.#source.start(0, from);
  }
}

function bufferOf(clip: AudioClip, context: AudioContext): Promise<AudioBuffer> {
  if (typeof clip !== 'string') {
    const made = scores.get(clip) ?? render(clip);
    scores.set(clip, made);
    return made;
  }
  const loaded = files.get(clip) ?? fetchFile(clip, context);
  files.set(clip, loaded);
  loaded.catch(() => files.delete(clip));
  return loaded;
}

async function fetchFile(address: string, context: AudioContext): Promise<AudioBuffer> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`status ${answer.status}`);
  return context.decodeAudioData(await answer.arrayBuffer());
}

/** Plays the notes into a buffer, beside the page's own work. */
function render(score: Score): Promise<AudioBuffer> {
  const room = new OfflineAudioContext(1, Math.ceil(score.seconds * RATE), RATE);
  for (const note of score.notes) {
    if (note.tone === 'noise') rush(room, note);
    else sing(room, note, voices[note.tone]);
  }
  return room.startRendering();
}

function sing(room: OfflineAudioContext, note: Note, voice: Voice): void {
  const { at, seconds, pitch, to = note.tone === 'drum' ? pitch * 0.6 : pitch, volume } = note;
  const end = at + seconds;
  for (const [ratio, share] of voice.partials) {
    const loud = new GainNode(room, { gain: 0 });
    loud.gain.setValueAtTime(0, at);
    loud.gain.linearRampToValueAtTime(volume * share, at + voice.attack);
    if (voice.held) loud.gain.setValueAtTime(volume * share, Math.max(at + voice.attack, end - seconds * 0.4));
    if (voice.held) loud.gain.linearRampToValueAtTime(0, end);
    // High partials die sooner, as on a string.
    else loud.gain.setTargetAtTime(0, at + voice.attack, seconds / (4 + ratio));
    const tone = new OscillatorNode(room, { type: voice.wave, frequency: pitch * ratio });
    tone.frequency.setValueAtTime(pitch * ratio, at);
    if (to !== pitch) tone.frequency.exponentialRampToValueAtTime(to * ratio, end);
    tone.connect(loud).connect(room.destination);
    tone.start(at);
    tone.stop(end);
  }
}

/** Wind, blades, dust: noise through a narrow gap that moves. */
function rush(room: OfflineAudioContext, { at, seconds, pitch, to = pitch, volume }: Note): void {
  const buffer = room.createBuffer(1, Math.ceil(seconds * RATE), RATE);
  const data = buffer.getChannelData(0);
  for (let i = 0; i < data.length; i++) data[i] = Math.random() * 2 - 1;
  const source = new AudioBufferSourceNode(room, { buffer });
  const gap = new BiquadFilterNode(room, { type: 'bandpass', frequency: pitch, Q: 1.2 });
  gap.frequency.setValueAtTime(pitch, at);
  gap.frequency.exponentialRampToValueAtTime(to, at + seconds);
  const loud = new GainNode(room, { gain: 0 });
  loud.gain.setValueAtTime(0, at);
  loud.gain.linearRampToValueAtTime(volume, at + seconds * 0.2);
  loud.gain.linearRampToValueAtTime(0, at + seconds);
  source.connect(gap).connect(loud).connect(room.destination);
  source.start(at);
}
