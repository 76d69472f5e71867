import type { FightEvent, Kind } from '#modes/formation/fight/events';

/** Seconds that both sides take to run in. */
const ENTRANCE = 1.6;
/** How long a turn takes, and from its beginning until its first blow lands. */
const turns: Partial<Record<Kind, readonly [span: number, lands?: number]>> = {
  round: [0.1],
  skill: [0.95, 0.45],
  art: [2.1, 1.3],
  beast: [0.55, 0.28],
  volley: [0.45, 0.24],
  wave: [1.2],
  end: [1.4],
};
/** Pauses within a turn, in seconds. */
const pauses: Partial<Record<Kind, number>> = { heavy: 0.45, bossSkill: 0.45, stunned: 0.15, resolve: 0.5 };
/** Seconds from one blow to the next: those of an instrument land nearly at once, those of foes one by one. */
const GAP = 0.04;
const FOE = 0.14;

/** A blow of a turn; `in`: seconds after the turn began. */
export interface Blow {
  readonly in: number;
  readonly by: number;
  readonly at: number;
}

/** When something is seen, in seconds from the beginning. */
export interface Cue {
  readonly at: number;
  readonly event: FightEvent;
  readonly blows: readonly Blow[];
}

/** The moments of a fight in their order, and how long all of it takes. */
export function timeline(events: readonly FightEvent[]): { cues: readonly Cue[]; seconds: number } {
  const cues: Cue[] = [];
  /** Seconds: the end of this turn, its next blow, from there to another one, and the last event. */
  let [end, next, gap, last] = [ENTRANCE, ENTRANCE, GAP, 0];
  let turn = { at: 0, blows: [] as Blow[] };
  for (const event of events) {
    const { kind } = event;
    const [span, lands = span] = turns[kind] ?? [];
    const pause = pauses[kind];
    if (span !== undefined) {
      last = end;
      turn = { at: last, blows: [] };
      next = last + lands!;
      gap = kind === 'volley' ? FOE : GAP;
      end += span + (kind === 'volley' ? FOE * event.count : 0);
    } else if (pause) {
      last = Math.max(last, next);
      next = last + pause;
      end += pause;
    } else if (kind === 'hurt' || kind === 'miss') {
      // Poison and burning hurt at the end of the turn.
      last = Math.max(last, event.by ? next : end);
      next = last + gap;
      if (event.by) turn.blows.push({ in: last - turn.at, by: event.by, at: event.at });
    }
    cues.push({ at: last, event, blows: span === undefined ? [] : turn.blows });
  }
  return { cues, seconds: end };
}
