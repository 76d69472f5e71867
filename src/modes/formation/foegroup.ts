import type { Node } from '#engine/node';
import { fieldTypes, node, type Place, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Station } from '#modes/formation/fight/teams';
import { foeTeams, powerOf } from '#modes/formation/foes';
import { gather } from '#modes/formation/gathering';
import { showThreat } from '#modes/formation/threat';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The foes' size, compared with that in battle. */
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

  /** `stations`: the foes, slot by slot; empty: nobody. `power`: the label that shows how strong they are. */
  async show(stations: readonly Station[], power?: Label): Promise<void> {
    const wanted = JSON.stringify(stations);
    if (wanted === this.#stations) return;
    this.#stations = wanted;
    this.node.destroyChildren();
    if (!stations.length) return;
    const [team] = await foeTeams(stations);
    if (!this.valid || wanted !== this.#stations) return;
    gather(this.node, team, PLACES, SIZE);
    if (power) showThreat(power, powerOf(team));
  }
}

fieldTypes.foes = foegroup;

/** Named `foes_...` it fills the field of the same name; its place is the ground between them. */
export const foeGroup = (name: string, place: Place): Node => node(name, { ...place, with: part(foegroup) });
