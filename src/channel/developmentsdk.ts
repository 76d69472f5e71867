import { basesdk } from '#channel/basesdk';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { dialogs } from '#net/link/dialogs';
import { refusalText } from '#net/link/errorcodedef';
import type { TopupOrder } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** The channel of developers: it pays by itself, after a question. */
export class developmentsdk extends basesdk {
  override pay({ orderID }: TopupOrder, tier: Row<'topup'>): void {
    const pay = () => {
      this.request<{ code: string }>(`${this.getURL()}Pay?order=${orderID}`, ({ code }) => {
        if (code !== 'success') tipsmanager.instance.flyMsg(refusalText(code));
      });
    };
    dialogs.ask({
      title: text(200098),
      text: `花费${text(203989, tier.cost)}购买${tier.name}？`,
      buttons: [
        { label: text(101295), press: pay },
        { label: text(101294), press: () => {} },
      ],
    });
  }
}
