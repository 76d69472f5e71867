import { clientdb } from '#data/tables/clientdb';
import type { Setting } from '#data/tables/rows';

/** A number of the table `control`. */
export const setting = (name: Setting): number => Number(clientdb.instance.getCtrlCfgValueByName(name)) || 0;
