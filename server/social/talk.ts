// The servers' own people talk while a player looks at the chat, and answer him.
import { DAY } from '#data/tools/calendar';
import { later } from '#server/base/agenda';
import type { Role } from '#server/base/role';
import { anyOf, between, type Span } from '#server/base/rules';
import type { World } from '#server/base/world';
import { cast, online } from '#server/cast/cast';
import type { Person } from '#server/cast/person';
import { progress } from '#server/player/mainline';
import { historyOf, keep, type Line, LOCAL, say, serverOf, WORLD } from '#server/social/chat';
import { has } from '#server/social/friends';
import { answerTo, askAboutBoss, saying } from '#server/social/sayings';

/** Seconds between two lines, and between a question and its answer. */
const PAUSE: Span = [40, 90];
const THINKING: Span = [8, 20];
/** Lines that are made up for the time before a player came: how many at most, and the seconds between two. */
const BEFORE = 10;
const BEFORE_PAUSE: Span = [60, 600];
/** They are made up only after this many seconds of silence. */
const QUIET = 3600;
/** Chances that a player's line is answered, that a line is a question, and that it is only for one game server. */
const [ANSWERED, ASKED, AT_HOME] = [2 / 3, 0.15, 0.2];
/** How often people of each temper talk. */
const TALKS = { eager: 5, steady: 1.5, lazy: 0.2 };

const isHome = (role: Role) => (one: Role) => serverOf(one) === serverOf(role);

/** Chooses somebody other than the last speaker. */
function speakerOf(people: readonly Person[], world: World): Person | undefined {
  const last = historyOf(world).at(-1)?.speaker;
  const others = people.filter((one) => one !== last);
  return others.length ? anyOf(others, ({ temper }) => TALKS[temper]) : undefined;
}

/** A line of one of them, perhaps with another one's answer. */
function remark(people: readonly Person[], world: World): [Person, string][] {
  const speaker = speakerOf(people, world);
  if (!speaker) return [];
  const { last } = progress(speaker);
  if (Math.random() < ASKED) {
    const { question, chapter, advice } = askAboutBoss(speaker);
    const knowing = people.filter((one) => one !== speaker && progress(one).last >= 10 * chapter);
    if (knowing.length) {
      return [
        [speaker, question],
        [anyOf(knowing), advice],
      ];
    }
  }
  const ahead = cast(world).filter((one) => progress(one).last > last);
  const said = new Set(historyOf(world).map(({ message }) => message));
  const tries = Array.from({ length: 8 }, () => saying(speaker, ahead.length ? anyOf(ahead) : undefined));
  return [[speaker, tries.find((line) => !said.has(line)) ?? tries[0]]];
}

const talking = new WeakSet<World>();

/** The people go on talking for as long as somebody listens. */
export function keepTalking(world: World, listeners: () => readonly Role[]): void {
  if (talking.has(world)) return;
  talking.add(world);
  later(world, between(PAUSE), () => {
    talking.delete(world);
    const roles = listeners();
    if (!roles.length) return;
    const neighbours = online(world).filter(isHome(anyOf(roles)));
    const msgType = neighbours.length > 1 && Math.random() < AT_HOME ? LOCAL : WORLD;
    const lines = remark(msgType === LOCAL ? neighbours : online(world, 4), world);
    for (const [i, [speaker, message]] of lines.entries()) {
      later(world, i * between(THINKING), () => say(world, { speaker, msgType, message }));
    }
    keepTalking(world, listeners);
  });
}

/** Makes up what people have said since the last line, if that is long ago. */
export function recall(world: World): Line[] {
  const now = world.now();
  const last = historyOf(world).at(-1)?.time ?? 0;
  if (last > now - QUIET) return [];
  const times: number[] = [];
  for (let time = now - between(BEFORE_PAUSE); times.length < BEFORE && time > Math.max(last, now - DAY); ) {
    if (cast(world).filter((one) => !one.comesIn(time)).length > 1) times.unshift(Math.floor(time));
    time -= between(BEFORE_PAUSE);
  }
  const said: Line[] = [];
  for (const time of times) {
    const people = cast(world).filter((one) => !one.comesIn(time));
    for (const [i, [speaker, message]] of remark(people, world).entries()) {
      const line = { speaker, msgType: WORLD, message, time: time + 20 * i };
      keep(world, line);
      said.push(line);
    }
  }
  return said;
}

/** Worlds in which somebody is about to answer. */
const answering = new WeakSet<World>();

/** One of the people may answer a player's line, and will if it names him. `players`: how many are listening. */
export function answer(role: Role, msgType: number, line: string, players: number): void {
  const { world } = role;
  if (answering.has(world)) return;
  const people = online(world, 3).filter(
    (one) => (msgType === WORLD || isHome(role)(one)) && !has('shutOut', role, one),
  );
  const named = people.find(({ record }) => line.includes(record.roleName));
  // The more players are listening, the less an answer is needed.
  const speaker = named ?? (Math.random() < ANSWERED / players ? speakerOf(people, world) : undefined);
  if (!speaker) return;
  answering.add(world);
  later(world, speaker.answersIn('chat'), () => {
    answering.delete(world);
    say(world, { speaker, msgType, message: answerTo(line) });
  });
}
