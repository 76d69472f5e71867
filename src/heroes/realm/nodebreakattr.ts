import { clientdb } from '#data/tables/clientdb';
import { angleOf } from '#engine/angles';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { colour, darkOutline } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import { basecomponent } from '#ui/nodes/basecomponent';

/** From below upwards; the last point is the summit. */
const STARS = [
  [64, 40],
  [196, 70],
  [66, 114],
  [200, 146],
  [76, 190],
  [208, 222],
  [102, 266],
  [182, 314],
  [168, 378],
] as const;

/** Gained, the next to gain, and later ones. */
const LOOKS = [
  { star: 'ui/star/7', size: 42, glow: colour.gold, letters: 0xffeab2, opacity: 255 },
  { star: 'ui/star/2', size: 52, glow: colour.gain, letters: 0x77f088, opacity: 255 },
  { star: 'ui/star/1', size: 42, glow: 0, letters: 0xffffff, opacity: 170 },
] as const;

/** The eight breakthroughs that open the next stage, and what each gives: stars that lead to the summit. */
export class nodebreakattr extends basecomponent {
  node_stars!: Node;
  node_lines!: Node;
  /** Breakthroughs gained when it was drawn last. */
  #gained: number | undefined;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const db = clientdb.instance;
    const hero = petmanager.instance.getOnePosPet()!;
    const next = db.getPetLvInfoByLv(hero.getLevel() + 1);
    if (!next) return;
    const before = this.#gained;
    this.#gained = hero.breakLv;
    this.node_stars.children.forEach((star, i) => {
      const level = next.condition1 - 7 + i;
      const row = db.getBreakCfgByLv(level);
      const { star: picture, size, glow, letters, opacity } = LOOKS[Math.max(0, Math.min(2, level - hero.breakLv))];
      const light = star.find('img_star')!;
      light.getComponent(Sprite)!.picture = picture;
      light.setSize(size, size).opacity = opacity;
      star.find('img_glow')!.getComponent(Sprite)!.color = glow;
      star.find('img_glow')!.active = glow > 0;
      const attribute = star.find('txt_attr')!.getComponent(Label)!;
      attribute.text = row ? db.getAttrStr(row.effectType, row.effectValue, ':') : '';
      attribute.color = letters;
      const isGained = level <= hero.breakLv;
      Object.assign(this.node_lines.children[i], { height: isGained ? 4 : 3, opacity: isGained ? 230 : 90 });
      if (before !== undefined && isGained && level > before) burst(star, 160);
    });
  }
}

const star = (i: number) =>
  node(
    '',
    { at: STARS[i] },
    sprite('img_glow', 'effect/glow', { size: [100, 100], opacity: 170 }),
    sprite('img_star', 'ui/star/1', { size: [42, 42] }),
    label('txt_attr', '', {
      at: [28, 0],
      anchor: [0, 0.5],
      size: [132, 30],
      fontSize: 22,
      bold: true,
      outline: darkOutline,
    }),
  );

const line = (i: number) => {
  const [[x, y], [toX, toY]] = [STARS[i], STARS[i + 1]];
  return sprite('', 'ui/mask/white', {
    at: [(x + toX) / 2, (y + toY) / 2],
    size: [Math.hypot(toX - x, toY - y) - 26, 3],
    angle: angleOf(toX - x, toY - y),
    color: colour.straw,
  });
};

const eight = (build: (i: number) => Node) => STARS.slice(1).map((_, i) => build(i));

export const breakStars = (name: string, place: Place = {}): Node =>
  node(
    name,
    { ...place, with: part(nodebreakattr) },
    node('node_lines', {}, ...eight(line)),
    node('node_stars', {}, ...eight(star)),
  );
