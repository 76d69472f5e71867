import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { dayOf } from '#data/tools/calendar';
import { wallTime } from '#engine/time/scheduler';
import { csdefmanager } from '#net/link/csdefmanager';
import { loadresmanager } from '#net/loading/loadresmanager';

/** The record that all others follow. */
const FIRST = 'Player.onSetRoleDB';
/** Seconds of silence after the last one. */
const PAUSE = 0.1;
/** Seconds after midnight in which the servers tell what the new day changed. */
const DAWN = 60;

let isRenewing = false;
let stopWaiting = () => {};
let day = 0;
let dawnEnds = 0;

function isDawn(): boolean {
  const now = ask.serverTime();
  const today = dayOf(now);
  if (day && today > day) dawnEnds = now + DAWN;
  day = today;
  return now < dawnEnds;
}

// A repaired link brings all records again while the player is in the game, and a new day many of them.
csdefmanager.instance.heard.add((message) => {
  isRenewing ||= (isDawn() || message === FIRST) && !loadresmanager.instance.isRunning;
  if (!isRenewing) return;
  stopWaiting();
  stopWaiting = wallTime.after(PAUSE, () => {
    isRenewing = false;
    eventmanager.getInstance().emit(UI_EVT.RECORDS_RENEWED);
  });
});
