import type { Row } from '#data/tables/tables';
import type { AnimalRecord, CatchNotice } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import { did } from '#server/base/happenings';
import { type Goods, perRole, type Role } from '#server/base/role';
import { anyOf, demand, demandLevel, demandOpen, drawn, price, rowOf } from '#server/base/rules';
import { rows, setting, settings } from '#server/base/tables';
import { perWorld } from '#server/base/world';
import type { ServerModule } from '#server/modules/module';

const OPEN = 130001;
const EMPTY = [0, 0, 0, 0, 0];
/** Quality of the beasts that are caught most. */
const PLAIN = 4;

const beasts = new Belongings<Required<AnimalRecord>>(
  () => ({}),
  (role, changed) => role.push('Animal', 'onUpdateAnimalDB', changed),
);

/** The time of the last free catch, and the number of all. */
const catches = perRole(() => ({ times: 0, catchCount: 0 }));
/** The newest catches of all players. */
const notices = perWorld((): CatchNotice[] => []);
const SHOWN = 20;

/** What the catch screen promises to newcomers. */
const PROMISE = { catches: 30, beast: 101 };

/** All pieces of one beast. */
const whole = ({ picesId, piecesNum }: Row<'animal'>): Goods => [picesId, piecesNum];

function catchOne(role: Role): Goods {
  const count = ++catches(role).catchCount;
  // The first catch is always a whole beast.
  if (count === 1)
    return whole(anyOf(rows('animal').filter(({ ID, quality }) => quality === PLAIN && ID !== PROMISE.beast)));
  if (count === PROMISE.catches) return whole(rowOf('animal', { ID: PROMISE.beast }, 'common_game_config'));
  return drawn(setting(count % setting('animal_med_time') ? 'animal_common_rewardID' : 'animal_med_rewardID'));
}

/** Tells everybody of the beasts that somebody has caught. */
function announce(role: Role, goods: Goods[]): void {
  const caught = goods.filter(([id]) => rows('animal').some(({ picesId }) => picesId === id));
  const news = caught.map(([itemID, itemNum]) => ({
    roleName: role.record.roleName,
    itemID,
    itemNum,
    time: role.world.now(),
  }));
  notices(role.world).unshift(...news);
  notices(role.world).splice(SHOWN);
}

/** Raises points of a beast's soul, each at most `most` times, while stones last. All full: the next stage begins. */
function raiseSoul(role: Role, id: number, points: number[], most: number): void {
  const { soulLevel, elements } = beasts.get(role, id);
  const stage = rowOf('animalsoul', { animalId: id, stage: soulLevel }, 'common_game_config');
  rowOf('animalsoul', { animalId: id, stage: soulLevel + 1 }, 'insufficient_conditions');
  const filled = [...elements];
  for (const point of points) {
    const [stone, need] = [stage[`CostId${point as 1}`], stage[`CostNum${point as 1}`]];
    const raises = Math.min(most, stage.times - filled[point - 1], Math.floor(role.count(stone) / need));
    role.pay([[stone, raises * need]]);
    filled[point - 1] += raises;
  }
  demand(String(filled) !== String(elements), 'item_not_enough');
  const isFull = filled.every((raises) => raises === stage.times);
  beasts.change(role, id, isFull ? { soulLevel: soulLevel + 1, elements: EMPTY } : { elements: filled });
}

function stand(role: Role, id: number, pos: number): void {
  const held = Object.values(beasts.of(role)).find((beast) => beast.pos === pos);
  if (held && pos) beasts.change(role, held.ID, { pos: 0 });
  beasts.change(role, id, { pos });
}

const newBeast = (ID: number) => ({ ID, level: 1, soulLevel: 1, star: 0, elements: EMPTY, pos: 0 });

export default {
  load: {
    onSetAnimalDB: (role) => ({
      animallist: beasts.of(role),
      notice: notices(role.world),
      ...catches(role),
    }),
  },

  shows: (role) => ({ animal: Object.values(beasts.of(role)).filter(({ pos }) => pos) }),

  /** All but the best, two of them beside the hero, and pieces for the next steps. */
  outfit(role, _, likes) {
    const { level } = role.record;
    const kinds = [...rows('animal')].sort((a, b) => a.quality - b.quality || likes(a.ID) - likes(b.ID));
    role.give(kinds.map(({ picesId }) => [picesId, 100]));
    for (const { ID } of kinds.slice(0, Math.min(8, Math.floor(level / 6)))) {
      const star = Math.min(4, Math.floor(level / 25));
      const soulLevel = 1 + Math.min(9, Math.max(0, Math.floor((level - 20) / 12)));
      const grown = { level: Math.ceil(level * 0.6), star, soulLevel, elements: [3, 2, 1, 0, 0] };
      beasts.put(role, ID, { ...newBeast(ID), ...grown });
    }
    const best = kinds.filter(({ ID }) => beasts.of(role)[ID]).reverse();
    for (const [i, from] of settings('openlv_animal_go_into_battle').entries()) {
      if (from <= level) stand(role, best[i].ID, i + 1);
    }
  },

  requests: {
    catch(role, count: number) {
      demandOpen(role, OPEN);
      demand(count === 1 || count === 10, 'common_game_praram');
      const now = role.world.now();
      const isFree = count === 1 && catches(role).times + setting('animal_draw_free_time') <= now;
      if (isFree) catches(role).times = now;
      else role.pay([[setting('animal_draw_item'), count]]);
      const goods = Array.from({ length: count }, () => catchOne(role));
      announce(role, goods);
      did(role, 'catch', count);
      return { dropData: role.give(goods), ...catches(role) };
    },

    noteCatch: (role) => notices(role.world),
    times: (role) => catches(role).times,

    active(role, id: number) {
      demandOpen(role, OPEN);
      const { picesId, piecesNum } = rowOf('animal', { ID: id }, 'common_game_praram');
      demand(!beasts.of(role)[id], 'insufficient_conditions');
      role.pay([[picesId, piecesNum]]);
      beasts.put(role, id, newBeast(id));
      return {};
    },

    upgrade(role, id: number) {
      const { star, level } = beasts.get(role, id);
      const { lvLimit } = rowOf('animalstar', { animalId: id, star }, 'common_game_config');
      demand(level < lvLimit, 'insufficient_conditions');
      role.pay(price(rowOf('animallv', { level: level + 1 }, 'insufficient_conditions'), 'costId#', 'costNum#'));
      beasts.change(role, id, { level: level + 1 });
      return {};
    },

    soul(role, id: number, point: number) {
      demandOpen(role, 130004);
      demand(point >= 1 && point <= 5, 'common_game_praram');
      raiseSoul(role, id, [point], 1);
      return {};
    },

    onekeySoul(role, id: number) {
      demandOpen(role, 130004);
      raiseSoul(role, id, [1, 2, 3, 4, 5], Number.POSITIVE_INFINITY);
      return {};
    },

    star(role, id: number) {
      demandOpen(role, 130005);
      const star = beasts.get(role, id).star + 1;
      const { costNum } = rowOf('animalstar', { animalId: id, star }, 'insufficient_conditions');
      role.pay([[rowOf('animal', { ID: id }, 'common_game_config').picesId, costNum]]);
      beasts.change(role, id, { star });
      return {};
    },

    /** Puts a beast at this place, instead of the one that is there. */
    formation(role, id: number, pos: number) {
      const from = settings('openlv_animal_go_into_battle')[pos - 1];
      demand(from && beasts.get(role, id), 'common_game_praram');
      demandLevel(role, from);
      stand(role, id, pos);
      return {};
    },

    downformation(role, id: number) {
      beasts.get(role, id);
      stand(role, id, 0);
      return {};
    },
  },
} satisfies ServerModule<'Animal'>;
