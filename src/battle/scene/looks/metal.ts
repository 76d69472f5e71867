import { type LookMaker, radiusOf } from '#battle/scene/look';

/** Half the length of the drawn blade. */
const BLADE = 44;
/** Pictures of the trail, and the way between two in degrees. */
const TRAIL = 5;
const STEP = 7;

/** Swords that circle, each with a trail of light behind it. */
export const jianhuan: LookMaker = (sheet) => {
  const sword = sheet.picture('bullet/sword');
  const gleam = sheet.picture('bullet/gleam');
  return (one, _age, swarm) => {
    const { x, y, angle, bindEntity } = one;
    const size = (1.15 * radiusOf(one)) / BLADE;
    const [dx, dy] = [x - bindEntity.centerX, y - bindEntity.centerY];
    for (let i = TRAIL; i > 0; i--) {
      const turn = (-i * STEP * Math.PI) / 180;
      const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
      const [atX, atY] = [bindEntity.centerX + dx * cos - dy * sin, bindEntity.centerY + dx * sin + dy * cos];
      swarm.put(gleam, atX, atY, size * (1 - i / 9), size, angle - i * STEP, 0x8fffdc, 0.55 * (1 - i / (TRAIL + 1)));
    }
    swarm.put(sword, x, y, size, size, angle);
  };
};
