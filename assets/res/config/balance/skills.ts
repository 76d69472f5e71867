/** An active skill that the hero picks in battle; lists run over its six levels. */
export interface Active {
  /** Its number among the actives; its instruments turn it into four forms. */
  no: number;
  name: string;
  /** Fire prefab, `fire_<res>`. */
  res: string;
  /** School, 1 metal to 5 earth. */
  faqiType: number;
  /** Damage in percent of the attack. */
  factor: readonly number[];
  hBuff?: readonly string[];
  hRate?: readonly number[];
}

export const actives: readonly Active[] = [
  { no: 3, name: '剑环', res: 'jianhuan', faqiType: 1, factor: [125, 130, 130, 135, 140, 145] },
  {
    no: 19,
    name: '霜环',
    res: 'shuanghuan',
    faqiType: 3,
    factor: [240, 260, 280, 305, 330, 360],
    hBuff: ['104+1'],
    hRate: [2500, 3000, 3500, 4000, 4500, 5000],
  },
];

/** What the forms 1 to 4 of an active do better. */
export const forms = [
  { title: '', factor: 1 },
  { title: '锐·', factor: 1.12 },
  { title: '宏·', factor: 1.12 },
  { title: '极·', factor: 1.3 },
];
