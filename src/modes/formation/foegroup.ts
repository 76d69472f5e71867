import type { Node } from '#engine/node';
import { fieldTypes, node, type Place, part } from '#engine/prefab';
import { foeTeams } from '#modes/formation/foes';
import { gather } from '#modes/formation/gathering';
import { basecomponent } from '#ui/nodes/basecomponent';

/** They are smaller than in battle. */
const SIZE = 0.66;
/** Where they stand: the leader in front, up to three behind. */
const PLACES = [
  [40, 0],
  [-74, 16],
  [-136, 6],
  [94, 40],
] as const;

/** Foes who wait for the player, before a battle. */
export class foegroup extends basecomponent {
  #stations = '';

  /** Who stands there, slot by slot; nobody without any. */
  async show(stations: readonly number[]): Promise<void> {
    const wanted = stations.join();
    if (wanted === this.#stations) return;
    this.#stations = wanted;
    this.node.destroyChildren();
    if (!wanted) return;
    const [team] = await foeTeams(stations);
    if (this.valid && wanted === this.#stations) gather(this.node, team, PLACES, SIZE);
  }
}

fieldTypes.foes = foegroup;

/** Named `foes_...` it is bound; its place is the ground between them. */
export const foeGroup = (name: string, place: Place): Node => node(name, { ...place, with: part(foegroup) });
