import type { Node } from '#engine/node';
import { node } from '#engine/prefab';
import { leaderOf } from '#modes/formation/foes';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import { cutOf, foeModel } from '#modes/formation/view/troupe';
import { lateFoe } from '#ui/skeletons/latemodel';

type Place = readonly [x: number, y: number];

/** One of the foes, looking at our side; with size 1 he is as large as in battle. */
export function pose(parent: Node, foe: soldiercfg, [x, y]: Place, size: number): void {
  const scale = size * cutOf(foe).scale;
  const place = parent.add(node('', { at: [x, y], scale }));
  place.scaleX = -scale;
  lateFoe(place).show(foeModel(foe));
}

/** Shows a team: the leader in the first place, behind him those who look different. */
export function gather(parent: Node, team: readonly soldiercfg[], places: readonly Place[], size: number): void {
  const leader = leaderOf(team);
  const others = team.filter((one) => foeModel(one) !== foeModel(leader));
  const shown = [leader, ...others].slice(0, places.length);
  // The leader is added last: he stands in front.
  for (const [i, foe] of [...shown.entries()].reverse()) pose(parent, foe, places[i], size);
}
