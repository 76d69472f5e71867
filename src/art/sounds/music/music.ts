import { arrange, type Piece, type Player } from '#art/sounds/music/arrange';
import { places } from '#art/sounds/music/places';
import * as tunes from '#art/sounds/music/tunes';
import type { Music } from '#engine/sounds/score';

const home: Piece = {
  ...{ tempo: 69, volume: 1.2, tune: tunes.home },
  parts: [
    { by: 'lead', volume: 0.4, verses: 'xx.x.xx.' },
    { by: 'answer', volume: 0.36, verses: '..x.x..x' },
    { by: 'answer', way: 'bones', octave: -1, volume: 0.2, verses: '.x...x..' },
    { by: 'lead', way: 'bones', octave: -1, volume: 0.18, verses: '..x....x' },
  ],
};

/** Heat 0, between two waves, is a single high flute. At 1 the place's soloists play; 3 comes before the boss. */
const battle: Piece = {
  ...{ tempo: 116, volume: 0.95, tune: tunes.battle, drone: 0.08 },
  parts: [
    { by: 'flute', way: 'bones', octave: 1, volume: 0.3, heat: [0] },
    { by: 'lead', octave: 1, volume: 0.4, heat: [1], verses: 'x.xx.xx.' },
    { by: 'answer', octave: 1, volume: 0.36, heat: [1], verses: '.x..x..x' },
    { by: 'pluck', octave: 1, volume: 0.4, heat: [2, 3] },
    { by: 'flute', octave: 1, volume: 0.3, heat: [2, 3], verses: '.xx.x.xx' },
    { by: 'bow', way: 'bones', volume: 0.24, heat: [2, 3], verses: 'x..xxx..' },
    { by: 'pluck', way: 'rolled', volume: 0.14, heat: [3] },
  ],
  figures: [
    { bars: ['1 . 8 . 5 . 8 .', '1 . 8 . 5 . 10 8'], volume: 0.25, heat: [0, 1] },
    { bars: ['1 1 8 1 5 1 8 5', '1 1 8 1 5 8 10 8'], volume: 0.24, heat: [2, 3] },
  ],
  drums: [
    { bars: ['H.....h.h...h...', 'H.....h.h.h.....'], volume: 0.24, heat: [1] },
    { bars: ['D..h..H.d.h.H...', 'D..h..H.d.h.H.hh'], volume: 0.3, heat: [2] },
    { bars: ['D.hhD.h.D.hhH.hh', 'D.hhD.h.D.HhHhHh', 'D.hhD.h.D.hhH.hh', 'D.D.H.HhDDhhHHHH'], volume: 0.28, heat: [3] },
    { bars: ['c...............', '................', '........c.......', '................'], volume: 0.16, heat: [3] },
    { bars: ['..k...k...k...k.'], volume: 0.2, heat: [2, 3] },
  ],
};

/** The musicians of heat 2, who then play at any heat. */
const hot = <T extends Player>(players: readonly T[] = []): T[] =>
  players.filter(({ heat }) => !heat || heat.includes(2)).map((player) => ({ ...player, heat: undefined }));
/** For waves of runners with gold, without a calm moment. */
const chase: Piece = {
  ...battle,
  ...{ parts: hot(battle.parts), figures: hot(battle.figures), drums: hot(battle.drums) },
};

const boss: Piece = {
  ...{ tempo: 132, volume: 0.72, tune: tunes.boss, drone: 0.14 },
  parts: [
    { by: 'pluck', octave: 1, volume: 0.32, verses: 'x.xxxx' },
    { by: 'pluck', volume: 0.3 },
    { by: 'bow', volume: 0.34, verses: '.x.xx.' },
    { by: 'flute', octave: 1, volume: 0.24, verses: '..x.xx' },
  ],
  figures: [{ bars: ['1 1 1 8 1 1 5 8', '1 1 1 8 1 10 8 5'], volume: 0.26 }],
  drums: [
    { bars: ['D..D..D.H...H.hh', 'D..D..D.H.h.HhHh', 'D..D..D.H...H.hh', 'D.D.D.D.HHhhDDDD'], volume: 0.36 },
    { bars: ['c...............', '................', '................', '............c...'], volume: 0.18 },
  ],
};

const formation: Piece = {
  ...{ tempo: 100, volume: 1, tune: tunes.formation },
  parts: [
    { by: 'pluck', volume: 0.38, verses: 'x.x.xx' },
    { by: 'flute', volume: 0.3, verses: '.xxx..' },
    { by: 'bow', way: 'bones', volume: 0.22, verses: 'x..xx.' },
    { by: 'chime', way: 'bones', octave: 1, volume: 0.08, verses: '.x.x.x' },
  ],
  figures: [{ bars: ['1 . 8 5 1 . 8 .', '1 . 8 5 10 8 5 .'], volume: 0.2 }],
  drums: [{ bars: ['D...k...d.d.k...', 'D...k...d.d.k.kk', 'D...k...d.d.k...', 'D.d.k.d.HhHhk...'], volume: 0.28 }],
};

const guild: Piece = {
  ...{ tempo: 84, volume: 1.15, tune: tunes.guild },
  parts: [
    { by: 'flute', volume: 0.36, verses: 'x.x.x.' },
    { by: 'bow', volume: 0.36, verses: '.x.x.x' },
    { by: 'pluck', way: 'flowers', octave: 1, volume: 0.18, verses: '.xxx.x' },
  ],
  figures: [{ bars: ['1 . 8 10 5 . 10 8', '1 . 8 10 12 10 8 .'], volume: 0.19 }],
  drums: [{ bars: ['H..h..h.H...h...', 'H..h..h.H..hh.h.'], volume: 0.17, verses: '.xx.xx' }],
};

/**
 * All music by its name in `audio/scene/`: a piece, and the chapter in whose style it is played. The `music` of a
 * system or a map names it; a number behind the name chooses another chapter: `zhandou3` is the battle on the snow road.
 */
const themes: Record<string, readonly [piece: Piece, chapter: number]> = {
  dengluyinyue: [home, 6],
  jinjichang: [home, 1],
  zhandou: [battle, 1],
  superboss: [boss, 1],
  lightzhandou: [formation, 1],
  zuzoulindi: [formation, 1],
  guild: [guild, 1],
  tower: [home, 10],
  cruise: [home, 6],
  expedition: [home, 3],
  territory: [guild, 6],
  goldboss: [chase, 4],
};

/** How often the home theme has begun: it starts with another verse each time. */
let visits = 0;

export function musicFor(name: string): Music | undefined {
  const [, theme, number] = /^(.*?)(\d*)$/.exec(name)!;
  if (!Object.hasOwn(themes, theme)) return undefined;
  const [piece, chapter] = themes[theme];
  const place = places[(Number(number || chapter) - 1) % places.length];
  return arrange(piece, place, piece === home ? visits++ : 0);
}
