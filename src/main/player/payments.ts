import { ask } from '#data/ask';
import { eventmanager } from '#data/events/eventmanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { clientdb } from '#data/tables/clientdb';
import { csdefmanager } from '#net/link/csdefmanager';
import type { TopupCredit, TopupOrder } from '#net/link/protocol';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A payment has begun, or is over. */
    PAYMENT: [];
  }
}

/** What brings goods that were paid for with money, or with the channel's vouchers. */
const GOODS = ['Topup.onQueryTopup', 'Topup.onUseVouchersToBuy'];
/** Seconds after which an order of which nobody has said anything doesn't count any more. */
const PATIENCE = 300;

const bus = eventmanager.getInstance();
const device = localstoragemanager.instance;
const keyOf = (topupID: number) => `paying ${topupID}`;

/** Since when the channel takes money for it, and the orders that this may settle. */
function read(topupID: number): [since: number, orders: readonly string[]] {
  const [since, ...orders] = (device.getItem(keyOf(topupID)) ?? '').split(' ');
  return [Number(since), orders];
}

function write(topupID: number, payment: string): void {
  device.setItem(keyOf(topupID), payment);
  bus.emit('PAYMENT');
}

/**
 * What the player is paying for: until the goods are here he doesn't pay for the same again. The device remembers it over
 * broken links and new starts.
 */
export const payments = {
  isOpen(topupID: number): boolean {
    const [since, orders] = read(topupID);
    return orders.length > 0 && ask.serverTime() < since + PATIENCE;
  },

  /** False: he is paying for the same already; the goods may come under either order. */
  begin({ topupID, orderID }: TopupOrder): boolean {
    const isNew = !this.isOpen(topupID);
    const [since, orders] = isNew ? [ask.serverTime(), []] : read(topupID);
    write(topupID, [since, ...orders, orderID].join(' '));
    return isNew;
  },

  /** The goods have come, or the channel has taken no money. It may be unsaid for which tier, or under which order. */
  end({ topupID, orderID }: TopupCredit): void {
    const tiers = topupID ? [topupID] : clientdb.instance.rows('topup').map(({ ID }) => ID);
    for (const tier of tiers) {
      const [, orders] = read(tier);
      if (orders.length && (!orderID || orders.includes(orderID))) write(tier, '');
    }
  },
};

bus.on('PAY_FAILED', payments.end, payments);
// When the app starts anew the goods are shown without those who hear of them otherwise.
csdefmanager.instance.heard.add((message, { data }) => {
  if (GOODS.includes(message)) payments.end(data as TopupCredit);
});
