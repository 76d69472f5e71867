import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { instantiate, sprite } from '#engine/prefab';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { artifactcopyitem, realmWindow } from '#modes/artifactcopy/artifactcopyitem';
import { colour } from '#ui/blocks';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { baseview } from '#ui/views/baseview';

type Spot = readonly [x: number, y: number];

/** Number of lights between two realms, plus one. */
const STEPS = 7;
/** How far the way between two realms bends to the side, px. */
const SWING = 46;

const db = clientdb.instance;
const tips = tipsmanager.instance;

/** Four secret realms on one mountain, each open on its days. */
export class artifactcopyview extends baseview {
  node_way!: Node;
  node_items!: Node;
  override covers = true;
  /** The realm to which the player comes back from a fight. */
  #group = 0;

  override onLoad(): void {
    super.onLoad();
    const places = db.rows('artifactmap').map(({ pos: [x, y] }): Spot => [x - 360, y - 640]);
    places.forEach((place, i) => {
      if (i) this.#light(places[i - 1], place);
      this.node_items.add(instantiate(realmWindow)).setPosition(...place);
    });
    this.redrawSoon();
    this.addEvt(NET_EVT.ARTIFACT_COPY_QUERY, this.#resume);
    // The day may change, and guards come home.
    this.schedule(() => this.redraw(), 1);
    artifactmanager.instance.queryCopyDB();
  }

  override receive({ groupID = 0 }: { groupID?: number }): void {
    this.#group = groupID;
  }

  override redraw(): void {
    db.rows('artifactmap').forEach((realm, i) => {
      const item = this.node_items.children[i].getComponent(artifactcopyitem)!;
      item.setData(realm, () => tips.showArtifactBattleTip(realm));
    });
  }

  /** Draws the way from one realm to the next. */
  #light([fromX, fromY]: Spot, [toX, toY]: Spot): void {
    for (let step = 1; step < STEPS; step++) {
      const share = step / STEPS;
      const x = fromX + share * (toX - fromX) + SWING * Math.sin(2 * Math.PI * share);
      const y = fromY + share * (toY - fromY);
      this.node_way.add(sprite('step', 'effect/glow', { at: [x, y], size: [44, 34], color: colour.straw }));
    }
  }

  #resume(): void {
    const realm = db.getData('artifactmap')?.[this.#group];
    this.#group = 0;
    if (realm) tips.showArtifactBattleTip(realm);
  }
}
