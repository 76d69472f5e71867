import { clientdb } from '#data/tables/clientdb';

/** A number of the table `control`. */
export const setting = (name: string): number => Number(clientdb.instance.getCtrlCfgValueByName(name)) || 0;
