import { REACH } from '#battle/art/marks';
import { type LookMaker, radiusOf, schools } from '#battle/scene/look';

const BALL = 27;
/** From this radius on a bullet is an area. */
const AREA = 60;

/** For bullets without a look of their own: their shape in the colour of their school. */
export const plain: LookMaker = (sheet) => {
  const ball = sheet.picture('bullet/ball');
  const circle = sheet.picture('mark/circle');
  const edge = sheet.picture('mark/circleedge');
  const box = sheet.picture('mark/box');
  return (one, _age, swarm) => {
    const { x, y, angle, scale, skillData, isAtHeroes, prop } = one;
    const { width, height, arc } = prop.node_bullet;
    const [light, body] = schools[isAtHeroes ? 0 : skillData.faqiType || 1];
    const radius = radiusOf(one);
    if (width) {
      swarm.put(box, x, y, (width * scale) / 16, (height * scale) / 16, angle, body, 0.5);
    } else if (arc < 360) {
      swarm.put(sheet.picture(`mark/fan${arc}`), x, y, radius / REACH, undefined, angle, body, 0.4);
      swarm.put(sheet.picture(`mark/fanedge${arc}`), x, y, radius / REACH, undefined, angle, light, 0.9);
    } else if (radius >= AREA) {
      swarm.put(circle, x, y, radius / REACH, undefined, 0, body, 0.3);
      swarm.put(edge, x, y, radius / REACH, undefined, 0, light, 0.9);
    } else {
      swarm.put(ball, x, y, radius / BALL, undefined, 0, light);
    }
  };
};
