import { beginOf, dayOf, HOUR } from '#data/tools/calendar';
import { later } from '#server/base/agenda';
import { anyOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { perWorld, type World } from '#server/base/world';
import { cast, online } from '#server/cast/cast';
import type { ServerModule } from '#server/modules/module';
import { progress } from '#server/player/mainline';
import { roleDetail } from '#server/player/roledetail';
import { announce } from '#server/social/notices';

/** Hours of the day at which there is an announcement. */
const HOURS = [12.4, 19.6, 21.2];
const [DRAWN, FIRST] = [434010, 434011];

/** The day that was planned last, the newest stage that somebody was the first to clear, and the last instrument. */
const told = perWorld(() => ({ day: 0, stage: 0, instrument: 0 }));

/** Announces the first role at a new highest stage; if there is none, a good instrument of one of the people. */
function tellNews(world: World): void {
  const known = told(world);
  cast(world);
  const [first] = [...world.roles.values()].sort((a, b) => progress(b).last - progress(a).last);
  const { last } = progress(first);
  if (last > known.stage) {
    const stage = rows('map').find(({ ID }) => ID === last)!;
    known.stage = last;
    announce(world, FIRST, first.record.roleName, `${stage.chapterName}${stage.chapter}-${stage.map}`);
    return;
  }
  const person = anyOf(online(world, 4));
  const owned = roleDetail(person).faqi?.grids.map(({ protoId }) => protoId) ?? [];
  const others = rows('faqi').filter(({ id }) => owned.includes(id) && id !== known.instrument);
  const quality = Math.max(...others.map((one) => one.quality));
  const best = others.filter((one) => one.quality === quality);
  if (!best.length) return;
  const instrument = anyOf(best);
  known.instrument = instrument.id;
  announce(world, DRAWN, person.record.roleName, instrument);
}

export default {
  newDay({ world }) {
    const day = dayOf(world.now());
    const known = told(world);
    if (day <= known.day) return;
    known.day = day;
    for (const hour of HOURS) {
      const wait = beginOf(day) + HOUR * hour - world.now();
      if (wait > 0) later(world, wait, () => tellNews(world));
    }
  },
} satisfies ServerModule<'Broadcast'>;
