import { SEX_TYPE } from '#data/commondefine';
import { dress } from '#server/modules/Fashion';
import { Role } from '#server/role';
import { strength } from '#server/strength';
import { rows } from '#server/tables';
import type { World } from '#server/world';

const NAMES = `云中鹤 沈星河 桃夭 顾长风 青衫客 白露 陆小刀 温酒 谢惊鸿 江雪 洛闻笛 半盏茶
  宋晚照 苏木 叶知秋 阿蛮 燕归 莫问 柳拂衣 陈三两 南山 花间酒 秦时雨 小满`.split(/\s+/);
const WOMEN = /桃夭|白露|江雪|宋晚照|阿蛮|柳拂衣|花间酒|小满/;
const SERVERS = 12;
/** Their ids on a game server begin here, above those of players. */
const FIRST = 900_001;

const known = new WeakMap<World, Role[]>();

/** Players whom nobody plays: a world with a single player would have no rankings. The first ones came the furthest. */
export function neighbours(world: World): Role[] {
  const met = known.get(world) ?? NAMES.map((roleName, i) => settle(world, roleName, i));
  known.set(world, met);
  return met;
}

function settle(world: World, roleName: string, i: number): Role {
  const role = new Role(world, (SERVERS - (i % SERVERS)) * 1_000_000 + FIRST + i);
  const sex = WOMEN.test(roleName) ? SEX_TYPE.GIRL : SEX_TYPE.BOY;
  const faces = rows('face').filter(({ gender, unlockType }) => unlockType < 2 && gender === (sex ? 1 : 2));
  const { ID: face } = faces[i % faces.length];
  Object.assign(role.record, { roleName, sex, level: 80 - 2 * i, face, frame: 1 + (i % 5), isNewPlayer: 0 });
  // Clothes of all colours, and a blade.
  dress(role, [192_002 + (i % 5), 191_102 + (i % 5)]);
  strength(role).power = Math.round(1_420_000 * 0.93 ** i);
  world.roles.set(`neighbour ${i}`, role);
  return role;
}
