import { animalmanager } from '#growth/beasts/animalmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabview } from '#ui/views/tabview';

/** Here the player catches beasts, and chooses two of them for battle. */
export class animalsview extends tabview {
  override sysID = SYS_VIEW_ENUM.ANIMAL_MAIN_VIEW;

  protected override turned(): void {
    animalmanager.instance.pageIndex = this.tabs_pages.getCurTabIdx();
  }
}
