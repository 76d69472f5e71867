import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import type { artifactdata } from '#growth/souls/artifactdata';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { layer_artifactinfo } from '#growth/souls/screens/layer_artifactinfo';
import card from '#growth/souls/screens/layer_artifactinfo.prefab';
import type { petdata } from '#heroes/hero/petdata';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/team/artifactinfotip': artifactinfotip;
  }
}

const BESIDE = 176;

/** A war soul, beside the one that the hero wears in its place. */
export class artifactinfotip extends basetip {
  node_cards!: Node;

  override receive({ artifact, hero }: { artifact: artifactdata; hero: petdata }): void {
    const { type } = artifact.getBase();
    const worn = artifactmanager.instance.getArtifactByPetID(hero.getID(), type).data[type];
    const show = (shown: artifactdata, x: number, wearer?: petdata) => {
      const made = this.node_cards.add(instantiate(card));
      made.x = x;
      made.getComponent(layer_artifactinfo)!.setData(shown, wearer, !!worn);
    };
    const compares = !!worn && worn !== artifact;
    if (compares) show(worn, -BESIDE);
    show(artifact, compares ? BESIDE : 0, hero);
    for (const event of [NET_EVT.ARTIFACT_USE, NET_EVT.ARTIFACT_TAKEOFF]) this.addEvt(event, this.hide);
  }
}
