import { pictures } from '#main/trials/pictures';
import { SYS_VIEW_ENUM as ID } from '#ui/systems/systems';

/** Who leans out of a window: a figure of `src/art/living`, a hero or a picture; where its feet are, and its size. */
export type Guest = readonly [figure: string, x: number, y: number, size: number];

interface Outlook {
  /** The chapter whose land is seen, and what of it. */
  readonly land: readonly [chapter: number, shift: number];
  readonly guests?: readonly Guest[];
  /** Of those whose system isn't known yet. */
  readonly name?: string;
}

/** The windows of all ways to play, by their systems. */
// biome-ignore format: a window a line
export const windows: Readonly<Record<number, Outlook>> = {
  [ID.WORLDBOSS]: { land: [4, 330], guests: [['torch', 92, -62, 0.62]] },
  [ID.GOLD_BOSS]: { land: [10, 40], guests: [['goldtoad', 8, -36, 0.55], ['goldbeast', 92, -54, 0.7]] },
  [ID.TOWER_MAIN]: { land: [3, 420], guests: [[pictures.pagoda, 92, -62, 0.3]] },
  [ID.DAILY_COPY]: { land: [2, 60], guests: [['fox', 104, -50, 0.8]] },
  [ID.ARENA]: { land: [8, 170], guests: [['hero', 16, -50, 0.34], ['clay', 116, -50, 1]] },
  [ID.EXPEDITION]: { land: [3, 130], guests: [['wolf', 104, -52, 0.9]] },
  [ID.CRUIS]: { land: [1, 30], guests: [['peddler', 92, -52, 0.94]] },
  [ID.THREESOME]: { land: [6, 80], guests: [['panda', 134, -44, 0.68], ['hero', 46, -46, 0.27], ['hero', 92, -56, 0.32]] },
  [ID.TRIAL_ROAD]: { land: [9, 50], guests: [['ferryman', 100, -50, 0.58]] },
  [ID.GUILD_APPLY]: { land: [10, 300], guests: [['lion', 112, -50, 0.9], ['hero', 40, -52, 0.32]] },
  [ID.EVERYDAY]: { land: [1, 420], guests: [['bun', 52, -46, 0.7], ['ginseng', 116, -50, 0.9]] },
  [ID.BOUNTY]: { land: [1, 700], guests: [['imp', 104, -50, 0.9]] },
  [ID.TERRITORY]: { land: [6, 400], guests: [['deer', 100, -48, 0.8]] },
  [ID.ARTIFACT_COPY]: { land: [7, 110], guests: [['tortoise', 92, -48, 0.5]] },
  [ID.ZHENFA_COPY]: { land: [5, 190], guests: [['general', 96, -50, 0.56]] },
  [ID.LIMIT_BATTLE]: { land: [4, 620], guests: [['furnace', 96, -50, 0.56]] },
  [ID.MINIGAME_PATA_MAIN]: { land: [8, 500], guests: [['mask', 104, -50, 0.9]] },
  24300: { land: [6, 600], name: '仙府秘境' },
  24600: { land: [10, 600], name: '诸天论剑' },
};
