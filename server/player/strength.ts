// How strong heroes are. Only the clients calculate it; the servers limit what they may claim.
import { type AttributesByID, initAttr, valuesByID } from '#heroes/power/attributes';
import { basics, fightPoint } from '#heroes/power/fightpoint';
import { perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { rows } from '#server/base/tables';

export const strength = perRole(() => ({ power: 0, attr: {} as AttributesByID }));

/** The highest fight point at a level; a role that owns something of everything has at most a fifth of it. */
const mostPower = (level: number) => 10_000 * (level + 5) ** 2;
/** The highest value of attributes that are rates, speeds or counts, at any level. */
const MOST_RATE = 50_000;

export function claimStrength(role: Role, claimed: AttributesByID): void {
  const map = initAttr(claimed);
  const attr = valuesByID(map);
  const isSound = ([id, value]: [string, number]) =>
    Number.isFinite(value) && value >= 0 && (basics.includes(id) || value <= MOST_RATE);
  const factors = new Map(rows('effecttype').map(({ ID, factor }) => [ID, factor]));
  const power = fightPoint(map, (id) => factors.get(id));
  demand(Object.entries(attr).every(isSound) && power <= mostPower(role.record.level), 'common_game_praram');
  Object.assign(strength(role), { power, attr });
}
