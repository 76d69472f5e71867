import { animalmanager } from '#growth/beasts/animalmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabview } from '#ui/views/tabview';

/** Beasts are caught, and two of them chosen for battle. */
export class animalsview extends tabview {
  override sysID = SYS_VIEW_ENUM.ANIMAL_MAIN_VIEW;

  protected override turned(): void {
    animalmanager.instance.pageIndex = this.tabs_pages.getCurTabIdx();
  }
}
