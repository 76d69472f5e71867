import type { Row } from '#data/tables/tables';

/** Magic instruments to be drawn, and what that costs for 1, 10 and 30 of them. */
export interface Pool
  extends Pick<
    Row<'faqidraw'>,
    'ticketId' | 'ticketNum' | 'itemId' | 'itemNum' | 'freeTime' | 'drawFaqi' | 'faqi' | 'faqiWeight' | 'instruction'
  > {
  /** Its activity; -1: the card pool. */
  activity: number;
  name: string;
  /** A second line of text; only the card pool has it. */
  desc?: string;
}

/** The pool of a running activity, with rewards for so many draws. */
export interface LimitedPool extends Pool {
  /** Server time, seconds. */
  endsAt: number;
  /** Draws made so far, and the steps whose rewards can be taken. */
  prog: number;
  extReward: readonly number[];
  steps: readonly { gachaNum: number; rewardId: number; rewardNum: number }[];
}
