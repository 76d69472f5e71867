import { type Rows, tableFiles } from '#data/tables/rows';
import { words } from '#data/tools/words';

/** The tables that are loaded first, in this order. */
const first = words(`
  control systemopen exp reward robot skillnew activeskill privilege background costcount face faceframe rollName
  battleres obtainway guide missiondesc map mapdata knightreward dailymap dailymapdata onhookreward pet petlevel
  effecttype petdestiny petdestinyeffect petgrade petstarlv petgradelocklv petstarlockgrade equip equiplevel
  equipstarTemp equipmasterTemp equiparracheffect equipqualityTemp equipsoulTemp equipslot equipeffectTemp equipsuit
  gongfa mountslv mountsheartTmp winglv wingflyTmp fashionstarTemp fashionsuit fashionreason decompose drawTmp item
  arenadailyreward topup topupgiftpack transform vip vipreward privilege privilegepack shopmain expeditiondata
  expeditionbuff expeditiongroup expeditionpettype activitymission activitymissionscore activityachieve
  activityachievecallname guildcharge guildlevel guildfight guildfightrankreward guildfightboss guildjoinset
  artifact artifacteffect artifacteffecttype artifactsuit artifactlevel activetask activetaskcondition
  activetasklevel activecruise petchallenge towerchallenge towertype activitymystery territory limittimeboss
  limittimebossdata battlegroup godtaskTemp worldbossdata worldbosslv worldbossrankreward worldbosslvreward
  recommendhero howtostrong help buffTemp artifactmap artifactmapdata serverpvp breakpvp emojiCfg treasure
  treasurechip treasuresuit zhenfa zhenfalevelTemp zhenfastartemp zhenfamap zhenfamapdata petpanorama
  specialequiplevel specialequipquality specialequipstar conditionmap conditionmapdata multipleteam
  multipleteamattribute patamapdata patamonster petlv petRefiningLv tpetRefining petThrough petBreak wuxueEffect1
  wuxueEffect2 wuxueSkill1 wuxueSkill2 fightlv fighttime skillrougue skill monster monsterlv fightitem animalinfo
  animallv tanimalsoul tanimalstar animalskin shopitem threesome threesomereward goldboss goldbossrankreward
  newbietask skillguide adreward adprogress adentrance faqi faqiguide tempfaqidraw tempfaqiguidelv faqiTempSlot
  tempfaqiStarLv faqiplanslot`);

/** Files that aren't loaded with the others: texts, partners of other tables, and what only the servers read. */
const apart = words(`
  textnode configtextnode effect fashion monster01 dailysupply opengift sevenday sevendaybox shop_decompose shop_faqi
  shop_goldboss shop_jd shop_jdprice shop_knight shop_money shop_worldboss`);

/** Tables whose file isn't their own name in lower case. */
export const files = {
  skillnew: 'activeskill',
  rollName: 'defaultnickname',
  topupgiftpack: 'topup_giftpack',
  animalinfo: 'animal',
  animalskin: 'animalturned',
  gongfa: 'equipstone',
  equipstarTemp: 'equipstar',
  equipmasterTemp: 'equipmaster',
  equipqualityTemp: 'equipquality',
  equipsoulTemp: 'equipsoul',
  equipeffectTemp: 'equipeffect',
  mountsheartTmp: 'mountsheart',
  wingflyTmp: 'wingfly',
  fashionstarTemp: 'fashionstar',
  drawTmp: 'draw',
  godtaskTemp: 'godtask',
  buffTemp: 'buff',
  zhenfalevelTemp: 'zhenfalevel',
  zhenfastartemp: 'zhenfastar',
  tpetRefining: 'petrefining',
  tanimalsoul: 'animalsoul',
  tanimalstar: 'animalstar',
  tempfaqidraw: 'faqidraw',
  tempfaqiguidelv: 'faqiguidelv',
  faqiTempSlot: 'faqislot',
  tempfaqiStarLv: 'faqistarlv',
} as const;

type First = (typeof first)[number];
/** Every other file is a table with the file's name. */
type Later = Exclude<(typeof tableFiles)[number], FileOf<First> | (typeof apart)[number]>;
type Registered = First | Later;

export const fileOf = (table: string): string => files[table as keyof typeof files] ?? table.toLowerCase();
const known = new Set<string>([...apart, ...first.map(fileOf)]);
/** All tables that are loaded. */
export const registered = [...first, ...tableFiles.filter((file): file is Later => !known.has(file))];

/** Key columns that aren't a first column named `id`. */
export const keys: Partial<Record<Registered, string>> = {
  control: 'name',
  exp: 'LV',
  equiplevel: 'level',
  mountslv: 'level',
  winglv: 'level',
  guildlevel: 'level',
  worldbosslv: 'level',
  petpanorama: 'petnumber',
  specialequiplevel: 'lv',
  shopitem: 'itemId',
  multipleteam: 'teamid',
  multipleteamattribute: 'attrlvid',
  petlv: 'level',
  petRefiningLv: 'level',
  petThrough: 'level',
  petBreak: 'level',
  fightlv: 'level',
  monsterlv: 'level',
  animallv: 'level',
};

/** Tables that only group the rows of another one by some columns; `[]`: a list, not a record, by this column. */
export const groups = {
  equipstar: ['equipstarTemp', 'slotType', 'starLv'],
  equipmaster: ['equipmasterTemp', 'masterType', 'typeLv'],
  equipquality: ['equipqualityTemp', 'equipType', 'qualityLv'],
  equipsoul: ['equipsoulTemp', 'slotType', 'soulLv'],
  equipeffect: ['equipeffectTemp', 'slotType', 'growType'],
  fashionstar: ['fashionstarTemp', 'fashionID', 'starLv[]'],
  godtask: ['godtaskTemp', 'godID', 'godLv[]'],
  zhenfalevel: ['zhenfalevelTemp', 'zhenfaID', 'level[]'],
  zhenfastar: ['zhenfastartemp', 'zhenfaID', 'star[]'],
  petRefining: ['tpetRefining', 'slotLv', 'slotType'],
  skillList: ['skill', 'skillID', 'level'],
  animalsoul: ['tanimalsoul', 'animalId', 'stage'],
  animalstar: ['tanimalstar', 'animalId', 'star'],
  faqidraw: ['tempfaqidraw', 'drawLv'],
  faqiGuideLv: ['tempfaqiguidelv', 'guideId', 'guideLv'],
  faqiSlot: ['faqiTempSlot', 'faqiType', 'slotNum'],
  faqiStarLv: ['tempfaqiStarLv', 'faqiID', 'faqiLv'],
} as const;

// --- their types

type FileOf<Name extends string> = Name extends keyof typeof files ? (typeof files)[Name] : Lowercase<Name>;
export type Row<Name extends string> = FileOf<Name> extends keyof Rows ? Rows[FileOf<Name>] : never;

type Grouped<R, Columns> = Columns extends readonly [infer Column, ...infer Rest]
  ? Column extends `${string}[]`
    ? Grouped<R, Rest>[]
    : Table<Grouped<R, Rest>>
  : R;

export type Table<R> = Record<string, R>;

/** Every table by its name. Missing rows are `undefined`. */
export type Tables = { [Name in Registered]: Table<Row<Name>> } & {
  [Name in keyof typeof groups]: (typeof groups)[Name] extends readonly [infer Source extends string, ...infer Columns]
    ? Grouped<Row<Source>, Columns>
    : never;
} & {
  textnode: Table<Rows['textnode']>;
  configtextnode: Table<Rows['configtextnode']>;
  /** The servers send it. */
  giftPack: Table<Rows['giftPack']>;
  fashion: Table<Rows['fashion'] & { suitId?: number }>;
  maprewarddata: Table<Row<'mapdata'>>;
  equipquality_stagenum: Table<Table<number>>;
  stonetypebaseid: Table<number[]>;
  mountsheart: Table<Table<Table<Rows['mountsheart']>>>;
  mountshearttotal: Table<Table<number>>;
  wingfly: Table<Table<Table<Rows['wingfly']>>>;
  wingflytotal: Table<Table<number>>;
  draw: Table<Rows['draw'][]>;
  buff: Table<BuffBase>;
};

export type BuffEffect = Rows['effect'];
/** One level of a buff, with the members of its base row and its effects by id. */
export type BuffLevel = Rows['buff'] & { effect: Table<BuffEffect> };
/** A buff's base row, with its levels beside the row's own members. */
export type BuffBase = Rows['buff'] & { [level: number]: BuffLevel };
