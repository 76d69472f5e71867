import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { wallTime } from '#engine/time/scheduler';
import { csdefmanager } from '#net/link/csdefmanager';
import { loadresmanager } from '#net/loading/loadresmanager';

/** The record that all others follow. */
const FIRST = 'Player.onSetRoleDB';
/** Seconds of silence after the last one. */
const PAUSE = 0.1;

let isRenewing = false;
let stopWaiting = () => {};

// A repaired link brings all records again while the player is in the game.
csdefmanager.instance.heard.add((message) => {
  isRenewing ||= message === FIRST && !loadresmanager.instance.isRunning;
  if (!isRenewing) return;
  stopWaiting();
  stopWaiting = wallTime.after(PAUSE, () => {
    isRenewing = false;
    eventmanager.getInstance().emit(UI_EVT.RECORDS_RENEWED);
  });
});
