interface Soul {
  name: string;
  icons: readonly [blade: string, shield: string];
  text: string;
  passive: number;
  /** What two of them raise in formation battles, in ten-thousandths. */
  raises: readonly [attribute: number, value: number];
}

/** The war souls that artifacts carry: each suit has the buff of a passive skill. */
// biome-ignore format: a soul a line
export const souls: readonly Soul[] = [
  { name: '破军', icons: ['broadsword', 'cross-shield'], text: '冲锋在前，所向披靡。', passive: 1, raises: [1022, 300] },
  { name: '武曲', icons: ['sharp-halberd', 'bordered-shield'], text: '一夫当关，稳如泰山。', passive: 5, raises: [1023, 300] },
  { name: '贪狼', icons: ['bat-blade', 'wolf-head'], text: '嗜战之魂，越战越勇。', passive: 6, raises: [1005, 800] },
  { name: '巨门', icons: ['stone-axe', 'checked-shield'], text: '力大无穷，一推千斤。', passive: 9, raises: [1004, 500] },
  { name: '七杀', icons: ['glaive', 'vibrating-shield'], text: '只出一招，必中要害。', passive: 12, raises: [1003, 400] },
  { name: '廉贞', icons: ['flaming-trident', 'shield-reflect'], text: '专与强者为敌。', passive: 17, raises: [1028, 600] },
  { name: '天府', icons: ['trident', 'templar-shield'], text: '以一敌百，从容不迫。', passive: 18, raises: [1024, 800] },
  { name: '紫微', icons: ['energy-sword', 'imperial-crown'], text: '身陷绝境，王者之气方显。', passive: 16, raises: [1026, 600] },
];
