import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import type { FashionPreview, FashionSubject } from '#growth/fashion/preview';
import { dress } from '#growth/fashion/screens/dress';
import type { Ride } from '#growth/mounts/rides';
import { powerPlate, type powerplate } from '#heroes/power/powerplate';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing, type pedestal } from '#ui/growth/pedestal';
import { latemodel } from '#ui/skeletons/latemodel';
import { tabView, tabview } from '#ui/views/tabview';

const { FASHION_USE, FASHION_OFF } = NET_EVT;
const fashions = fashionmanager.instance;

/** Scale on the page where it stands between its five points. */
const AMONG_POINTS = 0.7;

/** Improves the mount or the wings. */
export class rideview extends tabview {
  pedestal_ride!: pedestal;
  node_ride!: Node;
  node_role!: Node;
  power_ride!: powerplate;
  ride!: Ride;
  #model!: latemodel;

  override onLoad(): void {
    super.onLoad();
    const { leveled, create } = this.ride;
    this.#model = new latemodel(this.node_ride, create);
    this.#preview({ showSuit: false });
    this.addEvt(leveled, () => this.pedestal_ride.grow());
    this.redrawSoon();
    for (const event of [FASHION_USE, FASHION_OFF]) {
      this.addEvt(event, () => {
        this.pedestal_ride.grow();
        this.#preview({ showSuit: false });
      });
    }
  }

  override redraw(): void {
    super.redraw();
    this.power_ride.show(this.ride.manager.getAttr());
  }

  protected override subject(): FashionSubject {
    return { type1: this.ride.manager.kind.fashion, type2: 1, callBack: (preview) => this.#preview(preview) };
  }

  protected override turned(page: number): void {
    const { pointsPage, fashionPage } = this.ride;
    if (page !== fashionPage) this.#preview({ showSuit: false });
    this.pedestal_ride.node.scale = page === pointsPage ? AMONG_POINTS : 1;
  }

  #preview({ showSuit, showFashionList = [], selFashion }: FashionPreview): void {
    this.node_role.active = showSuit;
    this.node_ride.active = !showSuit;
    if (showSuit) {
      this.node_role.getComponent(rolemodel)!.showPlayer();
      dress(this.node_role, showFashionList);
    } else this.#model.show(selFashion?.getBase().code ?? this.#worn());
  }

  #worn(): string {
    const { fashion } = this.ride.manager.kind;
    const look = fashions.getFashionByType(fashion) ?? fashions.getFashionById(fashions.getBaseFashionID(fashion)!);
    return look!.getBase().code;
  }
}

export const rideView = (name: string, ride: Ride): Node =>
  tabView(
    name,
    part(rideview, { ride, sysID: ride.manager.kind.system }),
    moonGate(ride.outlook),
    growing(
      'pedestal_ride',
      { at: GATE, light: 0xfff0c0 },
      node('node_ride', ride.place),
      hero('node_role', { at: [0, -126], scale: 0.66, active: false }),
    ),
    powerPlate('power_ride', { at: [0, 38] }),
  );
