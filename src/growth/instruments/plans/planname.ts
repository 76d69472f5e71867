import { localstoragemanager } from '#data/records/localstoragemanager';
import { clientdb } from '#data/tables/clientdb';

/** The most characters that fit. */
export const LONGEST = 8;
const keyOf = (plan: number) => `faqi_sel${plan}`;

/** The name that the player has given a plan on this device, else the one from the table. */
export const planName = (plan: number): string =>
  localstoragemanager.instance.getItem(keyOf(plan)) || clientdb.instance.getData('faqiplanslot')?.[plan]?.name || '';

export const rename = (plan: number, name: string): void => localstoragemanager.instance.setItem(keyOf(plan), name);
