import { clientdb } from '#data/tables/clientdb';
import { chances } from '#ui/goods/chances';
import type { HelpRecord } from '#ui/popups/helptip';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Ids of rows of `reward`: for each draw, and for every draw whose number is a multiple of `every`. */
export interface Odds {
  normal: number;
  special?: number;
  every?: number;
}

/** Opens a screen's help with the chances of all that can be drawn there. */
export function showChances(sysID: number, { normal, special, every }: Odds): void {
  const rules = clientdb.instance.getBaseVoById('help', sysID) as HelpRecord;
  Object.assign(rules, { title1: '每次', content1: chances(normal) });
  if (special) Object.assign(rules, { title2: `每第${every}次`, content2: chances(special) });
  tipsmanager.instance.showHelpTip(null, rules);
}
