import { type Cost, costs } from '#data/tools/costs';
import type { FloorRecord } from '#net/link/protocol';
import type { Reward } from '#ui/choices/optionalitemstip';

/** One card of a floor; without an object it lies face down. */
export interface Card extends Partial<Reward> {
  /** Its place, from 1. */
  index: number;
  /** The jackpot, or the place that waits for it. */
  isChoice?: boolean;
  /** What can be chosen for that place. */
  canChoiceList?: readonly Reward[];
  isFinalFloor: boolean;
}

/** A floor as the activity has it: what can be chosen for the jackpot, and how many of each. */
export interface FloorRow {
  step: number;
  name: string;
  costNum: number;
  selectItem1: number[];
  selectNum1: number[];
}

export interface Floor {
  floor: number;
  name: string;
  /** Price of a card. */
  costNum: number;
  isFinalFloor: boolean;
  isOpen: boolean;
  showItemList: Card[];
}

const ACROSS = 5;
export const PITCH = { x: 104, y: 128 } as const;

const reward = ({ itemId, need }: Cost): Reward => ({ objectID: itemId, objectNum: need });

/** All floors as a player sees them. */
export function floorsOf(rows: Record<string, FloorRow>, { level, choice = {}, flopped = {} }: FloorRecord): Floor[] {
  const steps = Object.values(rows);
  const top = Math.max(...steps.map(({ step }) => step));
  const [jackpot] = Object.entries(choice).map(([id, objectNum]) => ({ objectID: Number(id), objectNum }));
  return steps.map((row) => {
    const { step, name, costNum, selectItem1, selectNum1 } = row;
    const fixed = costs(row, 'fixItem#', 'fixNum#', 10).map(reward);
    const isFinalFloor = step === top;

    const faceUp = (): Omit<Card, 'isFinalFloor'>[] => {
      const canChoiceList = selectItem1
        .map((objectID, i) => ({ objectID, objectNum: selectNum1[i] }))
        .filter(({ objectNum }) => objectNum > 0);
      return [{ index: 1, isChoice: true, canChoiceList }, ...fixed.map((one, i) => ({ index: i + 1, ...one }))];
    };
    const shuffled = (turned: Record<string, number>) =>
      Array.from({ length: fixed.length + 1 }, (_, i) => {
        const index = i + 1;
        return turned[index] === 0 ? { index, isChoice: true, ...jackpot } : { index, ...fixed[turned[index] - 1] };
      });

    const isChosen = step < level || (step === level && jackpot);
    const cards = isChosen ? shuffled(step === level ? flopped : {}) : faceUp();
    return {
      floor: step,
      name,
      costNum,
      isFinalFloor,
      isOpen: step <= level,
      showItemList: cards.map((card) => ({ ...card, isFinalFloor })),
    };
  });
}

/** Where the k-th of so many cards lies, k from 0. */
export function placeOf(k: number, count: number): { x: number; y: number } {
  const lines = Math.ceil(count / ACROSS);
  const columns = lines > 1 ? ACROSS : count;
  return {
    x: PITCH.x * ((k % ACROSS) - (columns / 2 - 0.5)),
    y: PITCH.y * (lines / 2 - 0.5 - Math.floor(k / ACROSS)),
  };
}
