/** How an active family of `families.ts` fights; lists run over its six levels. */
export interface Active {
  /** Its fire prefab, `fire_<res>`. */
  res: string;
  /** Damage in percent of the attack. */
  factor: readonly number[];
  /** Buffs of the struck one, and their chances at each level. */
  hBuff?: readonly string[];
  hRate?: readonly number[];
}

/** By the family's number. */
export const fights: Readonly<Record<number, Active>> = {
  3: { res: 'jianhuan', factor: [125, 130, 130, 135, 140, 145] },
  19: {
    res: 'shuanghuan',
    factor: [240, 260, 280, 305, 330, 360],
    hBuff: ['104+1'],
    hRate: [2500, 3000, 3500, 4000, 4500, 5000],
  },
};

/** How much stronger the forms 1 to 4 of a family are. */
export const formFactors = [1, 1.12, 1.12, 1.3];
