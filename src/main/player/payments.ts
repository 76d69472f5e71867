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

/** Messages that bring goods paid for with money or with the channel's vouchers. */
const GOODS = ['Topup.onQueryTopup', 'Topup.onUseVouchersToBuy'];
/** Seconds after which an order without any answer no longer counts. */
const PATIENCE = 300;

const bus = eventmanager.getInstance();
const device = localstoragemanager.instance;
const keyOf = (topupID: number) => `paying ${topupID}`;

/** When the payment for a tier began, and the orders that it may belong to. */
function read(topupID: number): [since: number, orders: readonly string[]] {
  const [since, ...orders] = (device.getItem(keyOf(topupID)) ?? '').split(' ');
  return [Number(since), orders];
}

function write(topupID: number, payment: string): void {
  device.setItem(keyOf(topupID), payment);
  bus.emit('PAYMENT');
}

/**
 * The running payments: until the goods are here, the player can't pay for the same goods again. Saved on the device,
 * so that reconnects and restarts don't matter.
 */
export const payments = {
  isOpen(topupID: number): boolean {
    const [since, orders] = read(topupID);
    return orders.length > 0 && ask.serverTime() < since + PATIENCE;
  },

  /** False: the player is already paying for the same goods, which may come under either order. */
  begin({ topupID, orderID }: TopupOrder): boolean {
    const isNew = !this.isOpen(topupID);
    const [since, orders] = isNew ? [ask.serverTime(), []] : read(topupID);
    write(topupID, [since, ...orders, orderID].join(' '));
    return isNew;
  },

  /** The goods have come, or no money was taken. The servers or the channel may leave out the tier or the order. */
  end({ topupID, orderID }: TopupCredit): void {
    const tiers = topupID ? [topupID] : clientdb.instance.rows('topup').map(({ ID }) => ID);
    for (const tier of tiers) {
      const [, orders] = read(tier);
      if (orders.length && (!orderID || orders.includes(orderID))) write(tier, '');
    }
  },
};

bus.on('PAY_FAILED', payments.end, payments);
// Not by `handle`: after a restart of the app the goods are shown without calling its listeners.
csdefmanager.instance.heard.add((message, { data }) => {
  if (GOODS.includes(message)) payments.end(data as TopupCredit);
});
