import { SEX_TYPE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';

/** What lists and rankings show of a player. */
export interface Player {
  roleID: number;
  name: string;
  level: number;
  face: number;
  frame: number;
  sex: SEX_TYPE;
  power?: number;
  /** Empty if he has none. */
  guild: string;
  /** Type of his weapon, and ids of his fashions. */
  weapon: number;
  fashion: readonly number[];
}

/** The same as the servers send it. Each module has its own names for id and level, and some leave fields out. */
export interface PlayerRecord {
  roleID?: number;
  roleId?: number;
  ID?: number;
  name: string;
  level?: number;
  lvl?: number;
  lv?: number;
  face: number;
  frame: number;
  sex?: number;
  power?: number;
  alliance_name?: string;
  equipType?: number;
  fashion?: readonly number[];
}

/** `face.gender` of women. */
const WOMAN = 2;

export function playerOf(record: PlayerRecord): Player {
  const { name, face, frame, power, alliance_name = '', equipType = 1, fashion = [] } = record;
  const isWoman = clientdb.instance.getData('face')?.[face]?.gender === WOMAN;
  return {
    roleID: record.roleID ?? record.roleId ?? record.ID ?? 0,
    name,
    level: record.level ?? record.lvl ?? record.lv ?? 0,
    face,
    frame,
    sex: record.sex ?? (isWoman ? SEX_TYPE.GIRL : SEX_TYPE.BOY),
    power,
    guild: alliance_name,
    weapon: equipType,
    fashion,
  };
}

/** "仙盟：听潮阁" */
export const guildText = ({ guild }: Player): string => `${text(116001)}：${guild || text(101226)}`;
