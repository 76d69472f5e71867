// How strong heroes are. Only the clients know how all that a role owns adds up; here their claims have bounds.
import { type AttributesByID, initAttr, valuesByID } from '#heroes/power/attributes';
import { basics, fightPoint } from '#heroes/power/fightpoint';
import { perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { rows } from '#server/base/tables';

export const strength = perRole(() => ({ power: 0, attr: {} as AttributesByID }));

/** Who owns something of everything has at most a fifth of it. */
const mostPower = (level: number) => 10_000 * (level + 5) ** 2;
/** The same for rates, speeds and counts, at any level. */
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
