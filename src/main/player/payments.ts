import { ask } from '#data/ask';
import { eventmanager } from '#data/events/eventmanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { csdefmanager } from '#net/link/csdefmanager';
import type { TopupCredit, TopupOrder } from '#net/link/protocol';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A payment has begun, or is over. */
    PAYMENT: [];
  }
}

/** Seconds after which an order of which nobody has said anything doesn't count any more. */
const PATIENCE = 300;

const bus = eventmanager.getInstance();
const device = localstoragemanager.instance;
const keyOf = (topupID: number) => `paying ${topupID}`;

/** The order that the channel takes money for, and since when. */
function read(topupID: number): [orderID: string, since: number] {
  const [since, orderID = ''] = (device.getItem(keyOf(topupID)) ?? '').split(' ');
  return [orderID, Number(since)];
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
    const [orderID, since] = read(topupID);
    return orderID !== '' && ask.serverTime() < since + PATIENCE;
  },

  begin({ topupID, orderID }: TopupOrder): void {
    write(topupID, `${ask.serverTime()} ${orderID}`);
  },

  /** The goods have come, or the channel has taken no money. */
  end({ topupID, orderID }: TopupCredit): void {
    if (!orderID || orderID === read(topupID)[0]) write(topupID, '');
  },
};

bus.on('PAY_FAILED', payments.end, payments);
// When the app starts anew the goods are shown without those who hear of them otherwise.
csdefmanager.instance.heard.add((message, { data }) => {
  if (message === 'Topup.onQueryTopup') payments.end(data as TopupCredit);
});
