import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { animaldata } from '#growth/beasts/animaldata';
import { animalmanager } from '#growth/beasts/animalmanager';
import type { powerplate } from '#heroes/power/powerplate';
import type { pedestal } from '#ui/growth/pedestal';
import { lateBeast, type latemodel } from '#ui/skeletons/latemodel';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_BTNSHOW_TYPE, SYS_VIEW_ENUM, TABS } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';
import { tabview } from '#ui/views/tabview';

const { ANIMAL_TRAIN_VIEW } = SYS_VIEW_ENUM;
const { LOCK } = SYS_BTNSHOW_TYPE;
const { ANIMAL_ACTIVE, ANIMAL_UPGRADE, ANIMAL_SOUL, ANIMAL_STAR } = NET_EVT;
const beasts = animalmanager.instance;

/** Activates one beast, or improves it. */
export class animalstrainview extends tabview {
  pedestal_beast!: pedestal;
  node_beast!: Node;
  txt_name!: Label;
  power_beast!: powerplate;
  override sysID = ANIMAL_TRAIN_VIEW;
  #model!: latemodel;
  #isActive = false;

  override onLoad(): void {
    super.onLoad();
    this.#model = lateBeast(this.node_beast);
    this.top_bar.setReturnClick(() => scenemanager.instance.returnToRecordPreview({ pageIdx: beasts.pageIndex }));
    for (const event of [ANIMAL_UPGRADE, ANIMAL_SOUL, ANIMAL_STAR, ANIMAL_ACTIVE])
      this.addEvt(event, () => this.pedestal_beast.grow());
  }

  override receive(params: { pageIdx?: number }): void {
    const beast = this.subject();
    this.#isActive = beast.isActive;
    this.#model.show(beast.getBase().code2);
    this.txt_name.text = beast.name;
    this.txt_name.color = uihelper.instance.getLabelColorByQuality(beast.quality, 1);
    this.power_beast.show(beast.attr);
    this.setTabs(pagesOf(beast));
    super.receive(params);
  }

  /** An activated beast has other pages. */
  override redraw(): void {
    super.redraw();
    if (this.subject().isActive !== this.#isActive) this.receive({});
    else this.power_beast.show(this.subject().attr);
  }

  protected override subject(): animaldata {
    return beasts.selAnimal!;
  }
}

/** Some pages are only for activated beasts, some only for others; hidden ones are left out. */
function pagesOf({ isActive }: animaldata): number[] {
  const systems = systemmanager.instance;
  return Object.entries(TABS[ANIMAL_TRAIN_VIEW])
    .filter(([, tab]) => tab.isActive === 2 || tab.isActive === Number(isActive))
    .map(([id]) => Number(id))
    .filter((id) => systems.isThere(id) && (systems.isReached(id) || systems.getSysByID(id)?.btnShowType === LOCK));
}
