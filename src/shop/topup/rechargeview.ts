import { obtainmanager } from '#ui/obtain/obtainmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabview } from '#ui/views/tabview';

const { RECHARGE, RECHARGE_TIERS, RECHARGE_VIP, RECHARGE_GIFTS, RECHARGE_CARD } = SYS_VIEW_ENUM;
const PAGES: readonly number[] = [RECHARGE_TIERS, RECHARGE_VIP, RECHARGE_GIFTS, RECHARGE_CARD];

/** All that money brings: diamonds, VIP levels, daily gifts and the privilege card. */
export class rechargeview extends tabview {
  override sysID = RECHARGE;
  #pages: readonly number[] = [];

  override onLoad(): void {
    super.onLoad();
    this.#pages = PAGES.filter((page) => page !== RECHARGE_GIFTS || obtainmanager.instance.hasActivity(RECHARGE));
    this.setTabs(this.#pages);
  }

  /** `index`: the page to show, from 1 on. The page of daily gifts is counted even while it is hidden. */
  override receive({ index = 1 }: { index?: number; pageIdx?: number }): void {
    super.receive({ pageIdx: Math.max(0, this.#pages.indexOf(PAGES[index - 1])) });
  }

  protected override isMarked(page: number): boolean {
    return systemmanager.instance.isRedPoint(RECHARGE, { page: PAGES.indexOf(page) + 1 });
  }
}
