import { type LookMaker, radiusOf } from '#battle/scene/look';
import { REACH } from '#engine/art/battle/marks';

const SHARDS = 14;

/** A ring of frost that runs outwards; ice grows along its edge. */
export const shuanghuan: LookMaker = (sheet) => {
  const circle = sheet.picture('mark/circle');
  const edge = sheet.picture('mark/circleedge');
  const shard = sheet.picture('bullet/shard');
  return (one, age, swarm) => {
    const { x, y } = one;
    const out = Math.min(1, age / 0.16);
    const fade = Math.max(0, Math.min(1, (0.45 - age) / 0.2));
    const radius = radiusOf(one) * (0.35 + 0.65 * Math.sqrt(out));
    swarm.put(circle, x, y, radius / REACH, undefined, 0, 0x9bd8f5, 0.26 * fade);
    swarm.put(edge, x, y, radius / REACH, undefined, 0, 0xe9fbff, fade);
    swarm.put(edge, x, y, (0.9 * radius) / REACH, undefined, 0, 0x70bdee, 0.7 * fade);
    for (let i = 0; i < SHARDS; i++) {
      const turn = (i / SHARDS) * 2 * Math.PI + one.index;
      const size = out * (0.62 + 0.2 * ((i * 7) % 3)) * (0.6 + 0.4 * fade);
      const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
      swarm.put(shard, x + radius * cos, y + radius * sin, size, size, -26 * cos, 0xffffff, fade);
    }
  };
};
