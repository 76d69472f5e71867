import { setting } from '#data/tables/setting';
import { type Asset, nameOf } from '#engine/asset';
import { storage } from '#engine/platform/storage';
import type { AudioSource } from '#engine/sounds/audio';
import type { Heat } from '#engine/sounds/score';
import { wallTime } from '#engine/time/scheduler';
import { AssetType, G_CACHE_LIFE_TIME, resmanager } from '#startup/resmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { systemmanager } from '#ui/systems/systemmanager';

/** Seconds after which an earlier sound counts only a third, see `#softened`. */
const MEMORY = 0.35;

const isOn = (key: string) => storage.get(key) !== 'false';

/** For channels that play music and voices themselves. */
interface ChannelSound {
  playBgMusic(path: string): void;
  resumeBgMusic(path: string): void;
  stopBgMusic(): void;
  setMusicVolume(volume: number): void;
  playPetSay(path: string): void;
  stopPetSay(): void;
}

/** Music and sounds. The running scene sets one `AudioSource` for each. Sounds that can't be loaded are skipped. */
export class audiomanager {
  static readonly instance = new audiomanager();

  /** If set, it plays the music instead of `#music`. */
  channel: ChannelSound | null = null;
  #musicOn = isOn('bgMusic');
  #effectsOn = isOn('effect');
  #music: AudioSource | undefined;
  #effects: AudioSource | undefined;
  /** Path of the music that should play; kept while music is switched off. */
  #wanted = '';
  #volume = 1;
  /** The music of screens that have none of their own. */
  #city: string = AudioConfig.SCENE_CITY_MUSIC;
  /** Share of the music's volume; lower while a voice speaks. */
  #share = 1;
  /** Path of the newest voice. */
  #voice = '';
  /** Battle sounds that can't play again yet. */
  readonly #busy = new Set<string>();
  /** For each sound, when it last played and how often lately. */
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

  /** Moves the music to the output of a new scene. */
  setBgAudioSound(source: AudioSource): void {
    if (this.#music) this.#silence(this.#music);
    this.#music = source;
    source.loop = true;
    this.resumeBgMusic();
  }

  setEffectSound(source: AudioSource): void {
    this.#effects = source;
  }

  /** `share`: 1 is the music's usual volume. */
  setMusicVolume(share: number): void {
    this.#share = share;
    this.channel?.setMusicVolume(share);
    if (this.#music) this.#music.volume = this.#volume * share;
  }

  // --- music

  /** Plays `path`, else the system's music, else the city's. If this music is already playing, it goes on. */
  playBgMusic(sysID?: number | null, path?: string | null, volume = 1): void {
    const own = sysID ? systemmanager.instance.getSysByID(sysID)?.bgMusic : null;
    const before = this.#wanted;
    this.#wanted = path || own || this.#city;
    this.#volume = volume;
    if (!this.channel) this.resumeBgMusic();
    else if (this.#musicOn && this.#wanted !== before) this.channel.playBgMusic(this.#wanted);
  }

  /** `name`: the map's `music`. */
  playBattleMusic(name?: string): void {
    const volume = setting('battleSound_background') || 100;
    this.playBgMusic(null, `audio/scene/${name || 'zhandou'}`, volume / 100);
  }

  /** How intense the battle music is. */
  setMusicHeat(heat: Heat): void {
    if (this.#music) this.#music.heat = heat;
  }

  /** Sets the chapter whose version of the city's music plays. */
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

  /** Whether this battle sound played a moment ago, and can't play again yet. */
  isBusy(name: string): boolean {
    return this.#busy.has(name);
  }

  /** Plays a battle sound, at most once in `ms` milliseconds. */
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

  /** Plays a hero's voice; a new one replaces the old one. */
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

  /** The volume of a sound: the more often it played lately, the softer, so that many together aren't too loud. */
  #softened(path: string): number {
    const { now } = wallTime;
    const [time, before] = this.#lately.get(path) ?? [now, 0];
    const times = 1 + before * Math.exp((time - now) / MEMORY);
    this.#lately.set(path, [now, times]);
    return 1 / Math.sqrt(times);
  }

  /** The clip stays loaded for a while, so that frequent sounds aren't loaded again. */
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
