import { tipsmanager } from '#ui/popups/tipsmanager';

/** What a row of recharges offers as long as its goal isn't reached. */
export const recharge = { go: () => tipsmanager.instance.showRechargeView(), goText: 190052 };
