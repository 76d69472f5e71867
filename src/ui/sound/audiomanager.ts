import { setting } from '#data/tables/setting';
import { type Asset, nameOf } from '#engine/asset';
import { storage } from '#engine/platform/storage';
import type { AudioSource } from '#engine/sounds/audio';
import type { Heat } from '#engine/sounds/score';
import { wallTime } from '#engine/time/scheduler';
import { AssetType, G_CACHE_LIFE_TIME, resmanager } from '#startup/resmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { systemmanager } from '#ui/systems/systemmanager';

/** Seconds in which two thirds of a sound are forgotten. */
const MEMORY = 0.35;

const isOn = (key: string) => storage.get(key) !== 'false';

/** A channel that plays music and voices itself, by their paths. */
interface ChannelSound {
  playBgMusic(path: string): void;
  resumeBgMusic(path: string): void;
  stopBgMusic(): void;
  setMusicVolume(volume: number): void;
  playPetSay(path: string): void;
  stopPetSay(): void;
}

/** Music and sounds. The running scene gives the two outputs; a sound that can't be loaded is left out. */
export class audiomanager {
  static readonly instance = new audiomanager();

  /** Takes the place of the music's output. */
  channel: ChannelSound | null = null;
  #musicOn = isOn('bgMusic');
  #effectsOn = isOn('effect');
  #music: AudioSource | undefined;
  #effects: AudioSource | undefined;
  /** What should be playing, also while music is switched off. */
  #wanted = '';
  #volume = 1;
  /** What screens without music of their own play. */
  #city: string = AudioConfig.SCENE_CITY_MUSIC;
  /** How much of the music is heard beside a voice. */
  #share = 1;
  /** The voice asked for last. */
  #voice = '';
  /** Battle sounds that played a moment ago. */
  readonly #busy = new Set<string>();
  /** When each sound came last, and how often lately. */
  readonly #lately = new Map<string, readonly [time: number, times: number]>();

  get musicIsOpen(): boolean {
    return this.#musicOn;
  }
  get effectIsOpen(): boolean {
    return this.#effectsOn;
  }

  setBgAudioIsOpen(on: boolean): void {
    this.#musicOn = on;
    storage.set('bgMusic', String(on));
    if (on) this.resumeBgMusic();
    else this.#stopMusic();
  }

  setEffectSoundIsOpen(on: boolean): void {
    this.#effectsOn = on;
    storage.set('effect', String(on));
  }

  /** A new scene's output takes the music over. */
  setBgAudioSound(source: AudioSource): void {
    if (this.#music) this.#silence(this.#music);
    this.#music = source;
    source.loop = true;
    this.resumeBgMusic();
  }

  setEffectSound(source: AudioSource): void {
    this.#effects = source;
  }

  /** As a share of the music's own volume. */
  setMusicVolume(share: number): void {
    this.#share = share;
    this.channel?.setMusicVolume(share);
    if (this.#music) this.#music.volume = this.#volume * share;
  }

  // --- music

  /** Music that plays already goes on. Without a path it is the system's own, or the city's. */
  playBgMusic(sysID?: number | null, path?: string | null, volume = 1): void {
    const own = sysID ? systemmanager.instance.getSysByID(sysID)?.bgMusic : null;
    const before = this.#wanted;
    this.#wanted = path || own || this.#city;
    this.#volume = volume;
    if (!this.channel) this.resumeBgMusic();
    else if (this.#musicOn && this.#wanted !== before) this.channel.playBgMusic(this.#wanted);
  }

  /** That of a map, by its `music`. */
  playBattleMusic(name?: string): void {
    const volume = setting('battleSound_background') || 100;
    this.playBgMusic(null, `audio/scene/${name || 'zhandou'}`, volume / 100);
  }

  /** Battle music grows with the battle. */
  setMusicHeat(heat: Heat): void {
    if (this.#music) this.#music.heat = heat;
  }

  /** From now on the city's music is played as in the place of this chapter. */
  setPlace(chapter: number): void {
    const isHeard = this.#wanted === this.#city;
    this.#city = AudioConfig.SCENE_CITY_MUSIC + chapter;
    if (isHeard) this.playBgMusic();
  }

  resumeBgMusic(): void {
    const source = this.#music;
    const path = this.#wanted;
    if (!path || !this.#musicOn) return;
    this.channel?.resumeBgMusic(path);
    if (!source || this.channel) return;
    if (source.clip?.path === path) {
      source.volume = this.#volume * this.#share;
      if (!source.playing) source.play();
      return;
    }
    resmanager.instance.loadResource(AssetType.AudioClip, path, (_, clip) => {
      if (!clip) return;
      const late = path !== this.#wanted || source !== this.#music || source.clip === clip || !this.#musicOn;
      if (late) {
        this.#letGo(path);
        return;
      }
      if (source.clip) this.#letGo(source.clip.path);
      source.clip = clip;
      source.volume = this.#volume * this.#share;
      source.play();
    });
  }

  stopBgMusic(): void {
    this.#wanted = '';
    this.#stopMusic();
  }

  #stopMusic(): void {
    this.#music?.stop();
    this.channel?.stopBgMusic();
  }

  // --- sounds

  playEffect(path: string): void {
    this.#shoot(path, 1);
  }

  /** The click of a button, 1 or 2. */
  palyButtonEffect(kind: 1 | 2 = 1): void {
    this.playEffect(AudioConfig[`UI_DIANJI_${kind}`]);
  }

  /** A battle sound of this name would not be heard now. */
  isBusy(name: string): boolean {
    return this.#busy.has(name);
  }

  /** A battle sound: of one name at most one in so many milliseconds. */
  playGatherEffect(path: string, ms = 200): void {
    const name = nameOf(path);
    if (this.isBusy(name)) return;
    this.#busy.add(name);
    const volume = setting('battleSound_skill') || 100;
    this.#shoot(path, volume / 100, () => wallTime.after(ms / 1000, () => this.#busy.delete(name)));
  }

  clearGatherEffectList(): void {
    this.#busy.clear();
  }

  /** One voice at a time, beside the other sounds. */
  playPetSay(path: string): void {
    this.#voice = path;
    if (this.channel) {
      if (path && this.#effectsOn) this.channel.playPetSay(path);
      return;
    }
    this.#load(path, (clip, source) => {
      if (path !== this.#voice) return;
      source.clip = clip;
      source.play();
    });
  }

  stopPetSay(): void {
    this.#voice = '';
    this.channel?.stopPetSay();
    this.#effects?.stop();
  }

  #shoot(path: string, volume: number, done?: () => void): void {
    this.#load(path, (clip, source) => source.playOneShot(clip, volume * this.#softened(path)), done);
  }

  /** What repeats itself grows softer, so that all of it together is as loud as one. */
  #softened(path: string): number {
    const { now } = wallTime;
    const [time, before] = this.#lately.get(path) ?? [now, 0];
    const times = 1 + before * Math.exp((time - now) / MEMORY);
    this.#lately.set(path, [now, times]);
    return 1 / Math.sqrt(times);
  }

  /** The clip stays loaded for a while after its use, so frequent sounds cost no new load. */
  #load(path: string, use: (clip: Asset, source: AudioSource) => void, done?: () => void): void {
    const source = this.#effects;
    if (!path || !source || !this.#effectsOn) {
      done?.();
      return;
    }
    resmanager.instance.loadResource(AssetType.AudioClip, path, (_, clip) => {
      if (clip) {
        use(clip, source);
        this.#letGo(path);
      }
      done?.();
    });
  }

  #silence(source: AudioSource): void {
    source.stop();
    if (source.clip) this.#letGo(source.clip.path);
    source.clip = null;
  }

  #letGo(path: string): void {
    resmanager.instance.addRemoveResCache({
      assetPath: path,
      assetType: AssetType.AudioClip,
      time: G_CACHE_LIFE_TIME,
    });
  }
}
