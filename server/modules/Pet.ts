import { refining } from '#assets/res/config/balance/curves';
import { commondefine } from '#data/commondefine';
import { DIAMOND } from '#data/goods';
import type { Setting } from '#data/tables/rows';
import { supportOf } from '#heroes/hero/support';
import type { AwakeMaterials } from '#net/link/protocol';
import { did } from '#server/base/happenings';
import type { Goods, Role } from '#server/base/role';
import { demand, happens, price, repeat, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { begin } from '#server/battles/formations';
import { advance, awakening, befriend, keepRolled, reroll, spentOn, train, worthOf } from '#server/heroes/companions';
import {
  demandHome,
  heroes,
  isProtagonist,
  joining,
  newBody,
  proceed,
  protagonist,
  rise,
  wayOf,
} from '#server/heroes/heroes';
import type { ServerModule } from '#server/modules/module';

/** In ten-thousandths. */
const CERTAIN = 10_000;

export default {
  load: { onSetPetDB: heroes.of },

  shows: (role) => ({ pet: heroes.of(role) }),

  supports: (role) => supportOf(Object.values(heroes.of(role)), rows('petpanorama')),

  gives: {
    [commondefine.T_PET](role, id, count) {
      for (let i = 0; i < count; i++) heroes.add(role, joining(id));
    },
  },

  /** About where the average hero stands, in the middle of a realm level and of a body level. */
  outfit(role) {
    const [id] = protagonist(role);
    const level = Math.max(3, role.record.level - 15);
    const { times, condition1, condition2 } = rowOf('petlv', { level }, 'common_game_config');
    const bodyId = Math.min(1 + Math.max(0, Math.floor((level - 12) / 7)), rows('petrefininglv').length);
    const point = { 1: 9, 2: 6, 3: 3, 4: 1, 5: 0 };
    rise(role, id, {
      level,
      curpercent: Math.floor(times / 2),
      breakLv: condition1,
      throughLv: condition2,
      body: { ...newBody(bodyId), point },
      awake: { level: 6 },
    });
    // Every eight levels somebody has joined, but for the rarest; the first ones have come furthest, though not past him.
    const furthest = Math.min(4, Math.max(0, Math.floor(role.record.level / 8) - 1));
    const companions = rows('pet').filter(({ soulItem }) => soulItem > 0);
    const joined = companions.slice(0, Math.min(8, Math.floor((role.record.level + 3) / 8)));
    joined.forEach(({ ID }, i) => {
      const level = Math.max(0, furthest - i);
      heroes.add(role, { ...joining(ID), level: 8 + 8 * level, grade: 9 * (level + 1), awake: { level } });
    });
  },

  requests: {
    /** Calls a hero for a full set of his soul jades; another set calls a copy of him. */
    summon: (role, jade: number) => ({ dropData: role.give([call(role, jade)]) }),

    allSummon(role) {
      const ready = rows('pet').flatMap(({ soulItem, soulNum }) =>
        Array<number>(soulItem ? Math.floor(role.count(soulItem) / soulNum) : 0).fill(soulItem),
      );
      demand(ready.length > 0, 'insufficient_conditions');
      return { dropData: role.give(ready.map((jade) => call(role, jade))) };
    },

    queryTeamAttr: (role, type: number) => begin(role, type),

    /** A step in the protagonist's realm, or a level of one who has joined. */
    upgrade(role, id: number, times: number) {
      repeat(times, () => {
        const hero = heroes.get(role, id);
        if (!isProtagonist(role, id)) {
          heroes.change(role, id, train(role, hero));
          return;
        }
        demand(wayOf(hero) === 'step', 'insufficient_conditions');
        role.pay(price(rowOf('petlv', { level: hero.level }, 'common_game_config'), 'costId#', 'costNum#'));
        proceed(role, id, { curpercent: hero.curpercent + 1 });
        did(role, 'cultivation');
      });
      return {};
    },

    advanceGrade(role, id: number) {
      const hero = heroes.get(role, id);
      demand(!isProtagonist(role, id), 'common_game_praram');
      heroes.change(role, id, advance(role, hero));
      return {};
    },

    /** `materials`: what the player gives besides gold. */
    awake(role, id: number, materials: AwakeMaterials) {
      const { awake } = heroes.get(role, id);
      demand(!isProtagonist(role, id), 'common_game_praram');
      const { goods, copies } = awakening(heroes.of(role), id, materials);
      for (const copy of copies) demandHome(role, copy);
      role.pay(goods);
      const back = copies.flatMap((copy) => spentOn(role, heroes.get(role, copy)));
      for (const copy of copies) heroes.remove(role, copy);
      heroes.change(role, id, { awake: { level: awake.level + 1 } });
      return { dropData: role.give(back) };
    },

    /** `type` 0 only tells what it would bring. */
    reborn(role, type: number, id: number) {
      demand(!isProtagonist(role, id), 'common_game_praram');
      const worth = worthOf(role, heroes.get(role, id));
      if (!type) return { type: 0, petID: id, itemArr: Object.fromEntries(worth) };
      demandHome(role, id);
      role.pay([[DIAMOND, setting('reborn_pet_diamond_expend')]]);
      heroes.remove(role, id);
      return { type: 1, petID: id, dropData: role.give(worth) };
    },

    lockDestiny(role, id: number) {
      const destiny_list = befriend(heroes.get(role, id));
      heroes.change(role, id, { destiny_list });
      return { index: destiny_list.length };
    },

    randomDestiny(role, id: number, numbers: number[]) {
      heroes.change(role, id, { destiny_list: reroll(role, heroes.get(role, id), numbers) });
      return {};
    },

    saveDestiny(role, id: number, numbers: number[]) {
      heroes.change(role, id, { destiny_list: keepRolled(heroes.get(role, id), numbers) });
      return {};
    },

    break(role, id: number) {
      const hero = heroes.get(role, id);
      demand(isProtagonist(role, id) && wayOf(hero) === 'break', 'insufficient_conditions');
      const breakLv = hero.breakLv + 1;
      role.pay(price(rowOf('petbreak', { level: breakLv }, 'common_game_config'), 'costId#', 'costNum#'));
      proceed(role, id, { breakLv });
      return {};
    },

    /** `items`: none, or one that makes success likelier. */
    through(role, id: number, items: readonly number[]) {
      const hero = heroes.get(role, id);
      demand(isProtagonist(role, id) && wayOf(hero) === 'through', 'insufficient_conditions');
      const { throughLv, through_percent, through_time } = hero;
      const row = rowOf('petthrough', { level: throughLv + 1 }, 'common_game_config');
      const now = role.world.now();
      demand(through_time <= now, 'common_game_interval');
      const [item] = Array.isArray(items) ? items : [];
      const help = row.successItem.indexOf(item);
      demand(item === undefined || help >= 0, 'common_game_praram');
      if (item) role.pay([[item, 1]]);
      if (happens(row.Per + through_percent + (row.successPer[help] ?? 0))) {
        proceed(role, id, { throughLv: throughLv + 1, through_percent: 0, through_time: 0 });
        return { state: 0 };
      }
      heroes.change(role, id, {
        through_percent: through_percent + row.extraPer,
        through_time: now + row.recoveryTime,
      });
      return { state: 1 };
    },

    /** Shortens the wait after a failed tribulation: `type` 1 ends it for diamonds, 2 uses so many items. */
    recover(role, type: number, count: number) {
      const [id, { through_time }] = protagonist(role);
      const left = through_time - role.world.now();
      demand(left > 0, 'insufficient_conditions');
      const seconds = setting(`petThrough_time_num${type}` as Setting);
      const used = type === 1 ? Math.ceil(left / seconds) : count;
      demand(seconds > 0 && used > 0, 'common_game_praram');
      role.pay([[setting(`petThrough_time_id${type}` as Setting), used]]);
      heroes.change(role, id, { through_time: used * seconds >= left ? 0 : through_time - used * seconds });
      return {};
    },

    bodyGrade(role, slotType: number, times: number) {
      const [id] = protagonist(role);
      repeat(times, () => {
        const { body } = heroes.get(role, id);
        const row = rowOf('petrefining', { slotLv: body.bodyId, slotType }, 'common_game_praram');
        demand(body.point[slotType] < row.times, 'insufficient_conditions');
        role.pay([[row.costId, row.costNum]]);
        const point = { ...body.point, [slotType]: body.point[slotType] + 1 };
        heroes.change(role, id, { body: { ...body, point } });
        did(role, 'refinement');
      });
      return {};
    },

    /** Tries until it succeeds, at most so many times. */
    bodyQuench(role, id: number, times: number) {
      const { bodyId } = heroes.get(role, id).body;
      demand(isProtagonist(role, id), 'insufficient_conditions');
      repeat(times, () => {
        const { body, level } = heroes.get(role, id);
        const row = rowOf('petrefininglv', { level: bodyId }, 'pet_upgrade_level_max');
        const slots = rows('petrefining').filter((one) => one.slotLv === bodyId);
        const isReady = body.bodyId === bodyId && slots.every((one) => body.point[one.slotType] >= one.times);
        demand(isReady && level >= row.condition, 'insufficient_conditions');
        rowOf('petrefininglv', { level: bodyId + 1 }, 'pet_upgrade_level_max');
        role.pay(price(row, 'costId#', 'costNum#'));
        // With a full bar the next try succeeds.
        const willPower = body.willPower + refining.will;
        const curpercent = willPower >= row.willPower ? CERTAIN : body.curpercent + refining.retry;
        const tried = { ...body, willPower, curpercent };
        rise(role, id, { body: happens(body.curpercent) ? newBody(bodyId + 1) : tried });
      });
      return { state: heroes.get(role, id).body.bodyId > bodyId ? 1 : 0 };
    },
  },
} satisfies ServerModule<'Pet'>;

/** Pays the jades for the hero whom they call. */
function call(role: Role, jade: number): Goods {
  demand(jade > 0, 'common_game_praram');
  const { ID, soulNum } = rowOf('pet', { soulItem: jade }, 'common_game_praram');
  role.pay([[jade, soulNum]]);
  return [ID, 1];
}
