/** What somebody suffers from until it is over. */
export type State = 'broken' | 'chilled' | 'burning' | 'stunned' | 'poisoned';

/** What hurts: an instrument, an art, a beast, a foe, or what they have left behind. */
export type Blow = 'skill' | 'art' | 'beast' | 'bite' | 'poison' | 'burning';

/** Ours have the places 1 to 6, the others 101 to 106; 0 is nobody. */
interface Events {
  round: { round: number };
  /** A hero's instrument, by its place among his, from 0 on. */
  skill: { by: number; instrument: number };
  art: { by: number };
  /** One of a hero's two beasts, 0 or 1. */
  beast: { by: number; beast: number };
  /** The foes' turn: so many of them strike. */
  volley: { count: number };
  heavy: { by: number };
  /** One of the four skills of a boss whose blows are counted. */
  bossSkill: { by: number; skill: number };
  /** `held`: what a shield took; `falls`: it was the last blow. */
  hurt: {
    by: number;
    at: number;
    damage: number;
    held: number;
    how: Blow;
    isCritical: boolean;
    falls: boolean;
  };
  miss: { by: number; at: number };
  heal: { at: number; amount: number };
  shield: { at: number; amount: number };
  /** A hero's rage, 0 to 100. */
  rage: { at: number; rage: number };
  state: { at: number; state: State; isOver: boolean };
  /** Somebody stunned loses his turn. */
  stunned: { at: number };
  /** Once in a battle, when little life is left, a hero's rage is full at once. */
  resolve: { at: number };
  /** The next team of foes comes. */
  wave: { wave: number };
  end: { won: boolean };
}

export type Kind = keyof Events;
/** One thing that happens in a fight: `FightEvent<'hurt'>`, or any. */
export type FightEvent<Name extends Kind = Kind> = {
  [One in Name]: { readonly kind: One } & Readonly<Events[One]>;
}[Name];
export type Tell = <Name extends Kind>(kind: Name, what: Events[Name]) => void;
