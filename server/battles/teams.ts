// Teams of six places, for modes in which players arrange their own.
import type { Formation, FormationSlot } from '#net/link/protocol';
import type { Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { heroes } from '#server/heroes/heroes';

const PLACES = [1, 2, 3, 4, 5, 6];

/** The team until the player changes it: the hero in one of the places. */
export function newTeam(role: Role, heroPlace: number): FormationSlot[] {
  const [hero] = Object.keys(heroes.of(role)).map(Number);
  return PLACES.map((place) => ({
    petID: place === heroPlace ? hero : 0,
    ...{ equipSlot: place, holySlot: place, artifactSlot: place, formationSlot: place },
  }));
}

/** In the clients' format: all places numbered from 1 on, one team after another. */
export const asFormation = (teams: readonly FormationSlot[][]): Formation =>
  Object.fromEntries(teams.flat().map((slot, i) => [i + 1, slot]));

/**
 * One of the teams that a client sends, by its index. Refused unless the heroes are the role's own, each at most once,
 * and each place has its own slots.
 */
export function readTeam(role: Role, sent: Formation, index = 0): FormationSlot[] {
  const slots = PLACES.map((place) => sent?.[index * PLACES.length + place]);
  demand(
    slots.every((one) => one && typeof one === 'object'),
    'common_game_praram',
  );
  const owned = heroes.of(role);
  const team = slots.map(({ petID }) => petID).filter(Boolean);
  demand(team.every((id) => Object.hasOwn(owned, id)) && new Set(team).size === team.length, 'common_game_praram');
  for (const field of ['equipSlot', 'holySlot', 'artifactSlot', 'formationSlot'] as const) {
    const numbers = slots.map((slot) => slot[field]);
    demand(
      PLACES.every((place) => numbers.includes(place)),
      'common_game_praram',
    );
  }
  return slots.map(({ petID, equipSlot, holySlot, artifactSlot, formationSlot }) => ({
    petID: petID || 0,
    ...{ equipSlot, holySlot, artifactSlot, formationSlot },
  }));
}
