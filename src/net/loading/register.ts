import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { dayOf } from '#data/tools/calendar';
import { wallTime } from '#engine/time/scheduler';
import { csdefmanager } from '#net/link/csdefmanager';
import { loadresmanager } from '#net/loading/loadresmanager';

/** The servers send this record first. */
const FIRST = 'Player.onSetRoleDB';
/** Seconds without a message after which all records are here. */
const PAUSE = 0.1;

let isRenewing = false;
let stopWaiting = () => {};
let day = 0;
/** A new day has begun, but its records aren't here yet. */
let isNewDay = false;
let level = 0;

// Many records change at once after a reconnect and on a new day. A new level changes costs, limits and unlocked
// features on every screen. All open screens are then redrawn once.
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

/** Team battles handle these messages themselves. */
const BATTLES = 'SceneGather.';

// All other messages redraw the open screens; if an answer is awaited, only when it is here.
csdefmanager.instance.heard.add((message) => {
  const { waiting } = requests;
  const isLast = !waiting.length || waiting.some(({ answer }) => answer === message);
  if (!isLast || message.startsWith(BATTLES) || loadresmanager.instance.isRunning) return;
  eventmanager.getInstance().emit(UI_EVT.RECORDS_TOLD);
});
