import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { dayOf } from '#data/tools/calendar';
import { wallTime } from '#engine/time/scheduler';
import { csdefmanager } from '#net/link/csdefmanager';
import { loadresmanager } from '#net/loading/loadresmanager';

/** The record that all others follow. */
const FIRST = 'Player.onSetRoleDB';
/** Seconds of silence after the last one. */
const PAUSE = 0.1;

let isRenewing = false;
let stopWaiting = () => {};
let day = 0;
/** The servers have yet to tell what it changed. */
let isNewDay = false;
let level = 0;

// A repaired link brings all records again while the player is in the game, and a new day many of them at once. With a
// level, costs, limits and what is open change on every screen.
csdefmanager.instance.heard.add((message) => {
  const today = dayOf(ask.serverTime());
  isNewDay ||= day > 0 && today > day;
  day = today;
  const before = level;
  level = ask.roleVo()?.level ?? 0;
  const begins = message === FIRST || (isNewDay && message.includes('.onUpdate')) || level > before;
  isRenewing ||= begins && !loadresmanager.instance.isRunning;
  if (!isRenewing) return;
  stopWaiting();
  stopWaiting = wallTime.after(PAUSE, () => {
    isRenewing = isNewDay = false;
    eventmanager.getInstance().emit(UI_EVT.RECORDS_RENEWED);
  });
});

/** Those in which a team plays run on messages of their own. */
const BATTLES = 'SceneGather.';

// Whatever else they tell draws all that is open anew, with the answer if one is awaited.
csdefmanager.instance.heard.add((message) => {
  const { waiting } = requests;
  const isLast = !waiting.length || waiting.some(({ answer }) => answer === message);
  if (!isLast || message.startsWith(BATTLES) || loadresmanager.instance.isRunning) return;
  eventmanager.getInstance().emit(UI_EVT.RECORDS_TOLD);
});
