import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { chineseNumeral } from '#data/tools/format';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import { stopTweens, tween } from '#engine/time/tween';
import { petmanager } from '#heroes/hero/petmanager';
import { pictures } from '#heroes/realm/pictures';
import { colour, darkOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The way up the mountain: x, y, and how large things look there. */
const WAY = [
  [304, 0, 1],
  [188, 14, 1],
  [64, 34, 1],
  [-98, 116, 1],
  [60, 154, 0.9],
  [192, 178, 0.82],
  [274, 236, 0.74],
  [206, 288, 0.66],
  [118, 324, 0.6],
  [168, 378, 0.54],
] as const;
/** Where on it the hero stands. */
const HERE = 3;
const SUMMIT = WAY.length - 1;
const WALK = 0x3a1c;

/** A place between those points, on a soft line through them. */
function pointAt(at: number): [x: number, y: number, size: number] {
  const i = Math.min(SUMMIT - 1, Math.floor(at));
  const t = at - i;
  const point = (k: number) => WAY[Math.min(SUMMIT, Math.max(0, k))];
  const [a, b, c, d] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
  const mix = (j: 0 | 1 | 2) =>
    b[j] +
    0.5 *
      ((c[j] - a[j]) * t +
        (2 * a[j] - 5 * b[j] + 4 * c[j] - d[j]) * t ** 2 +
        (3 * b[j] - a[j] - 3 * c[j] + d[j]) * t ** 3);
  return [mix(0), mix(1), mix(2)];
}

type Level = Row<'petlv'>;
const isSameStage = (a: Level, b: Level) => a.phase === b.phase && a.stageBig === b.stageBig;

/** The layers of the hero's stage on the way up. When the hero moves on, the way moves instead of him. */
export class realmpath extends basecomponent {
  node_stops!: Node;
  #stage: Level | undefined;
  /** Layers of the stage. */
  #count = 0;
  /** The layer that is shown; a fraction while the hero walks. */
  readonly #hero = { layer: 0 };

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const db = clientdb.instance;
    const now = db.getPetLvInfoByLv(petmanager.instance.getOnePosPet()!.getLevel())!;
    const before = this.#stage;
    if (before?.level === now.level) return;
    this.#stage = now;
    stopTweens(this.node, WALK);
    if (before && isSameStage(before, now)) {
      tween(this.#hero, this.node)
        .to(0.7, { layer: now.stageSmall }, { ease: 'sineInOut', onStep: () => this.#place() })
        .start(WALK);
    } else {
      this.#count = db.rows('petlv').filter((row) => isSameStage(row, now)).length;
      this.node_stops.destroyChildren();
      for (let layer = 1; layer <= this.#count; layer++) this.node_stops.add(stop(layer));
      this.#hero.layer = now.stageSmall;
      this.#place();
    }
  }

  #place(): void {
    const { layer: here } = this.#hero;
    this.node_stops.children.forEach((stop, i) => {
      const ahead = i + 1 - here;
      const step = (SUMMIT - HERE - 1) / Math.max(1, this.#count - here);
      const at = HERE + (ahead < 1 ? ahead : 1 + (ahead - 1) * step);
      const [x, y, size] = pointAt(Math.max(0, at));
      stop.setPosition(x, y).scale = size;
      const passed = ahead < 0;
      stop.find('img_disc')!.getComponent(Sprite)!.picture = `ui/disc/${passed ? 7 : 3}`;
      stop.find('img_glow')!.active = passed;
      // The hero hides the one where it stands; of those behind it the nearest three show.
      stop.opacity = 255 * Math.min(1, Math.abs(ahead)) * Math.min(1, Math.max(0, at + 1));
    });
  }
}

const stop = (layer: number) =>
  node(
    '',
    {},
    sprite('img_glow', 'effect/glow', { size: [130, 130], color: colour.gold, opacity: 130 }),
    sprite('img_disc', 'ui/disc/3', { size: [66, 66] }),
    label('', chineseNumeral(layer, text), {
      at: [0, 1],
      fontSize: 34,
      bold: true,
      color: colour.cream,
      outline: darkOutline,
    }),
  );

/** Stepping stones between the stops, except where the hero stands. */
function stones(): Node[] {
  const made: Node[] = [];
  for (let i = 0; i < SUMMIT; i++) {
    const [a, b] = [WAY[i], WAY[i + 1]];
    const count = Math.round(Math.hypot(b[0] - a[0], b[1] - a[1]) / (30 * a[2]));
    for (let k = 1; k < count; k++) {
      const [x, y, size] = pointAt(i + k / count);
      if (Math.hypot(x + 98, y - 178) < 142) continue;
      made.push(sprite('', i < HERE ? pictures.passed : pictures.ahead, { at: [x, y], scale: 0.85 * size }));
    }
  }
  return made;
}

export const realmPath = (name: string, place: Place = {}): Node =>
  node(name, { ...place, with: part(realmpath) }, ...stones(), node('node_stops'));
