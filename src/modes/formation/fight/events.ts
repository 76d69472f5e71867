/** Harm that lasts for some rounds. */
export type State = 'broken' | 'chilled' | 'burning' | 'stunned' | 'poisoned';

/** The source of damage: an instrument, an art, a beast, a foe, or a state that lasts. */
export type Blow = 'skill' | 'art' | 'beast' | 'bite' | 'poison' | 'burning';

/** `by` and `at` are places: 1 to 6 on our side, 101 to 106 on the other; 0: nobody. */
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
  /** `held`: the part that a shield took; `falls`: he falls by it. */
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
  /** Once in a battle, when a hero has little life left, his rage fills at once. */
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
