import { commondefine } from '#data/commondefine';
import type { Setting } from '#data/tables/rows';
import { drawPrices } from '#data/tools/drawprice';
import type { DrawRecord } from '#net/link/protocol';
import { activityOf } from '#server/activitykinds/calendar';
import { did } from '#server/base/happenings';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { demand, demandOpen, drawn } from '#server/base/rules';
import { setting } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';
import { vipRights } from '#server/player/vip';
import { chestGoods, chestOf, openChest } from '#server/shop/chests';
import { give, nextReward } from '#server/shop/draws';
import type { Drop } from '#ui/goods/goods';

/** Times count in the server's seconds. */
const draws = new Progress(
  () => ({
    score: 0,
    juniorFreeCount: 0,
    freeAt: { junior: 0, medium: 0 },
    itemCount: 0,
    treasureCount: 0,
    bazaarDraw: {} as DrawRecord['bazaarDraw'],
  }),
  (role) => role.push('Recruit', 'onUpdateDrawDB', told(role)),
);

function told(role: Role): DrawRecord {
  const { freeAt, ...record } = draws.of(role);
  const [juniorFreeTime, mediumFreeTime] = [freeAt.junior, freeAt.medium].map((at) =>
    Math.max(0, at - role.world.now()),
  );
  return { ...record, juniorFreeTime, mediumFreeTime };
}

/** Seconds by which the clients' clocks may be ahead: a draw that they show as free has to be free. */
const GRACE = 1;

// --- the pools

type Pool = 'junior' | 'medium' | 'friend' | 'senior' | 'treasure';

const REFUSALS: Partial<Record<Pool, string>> = {
  junior: 'draw_junior_item',
  medium: 'draw_medium_diamond',
  senior: 'draw_senior_diamond',
};
const OPEN: Partial<Record<Pool, Setting>> = { senior: 'draw_senior_open_level', treasure: 'open_lv_fabao_draw' };

function isFree(role: Role, pool: Pool): boolean {
  if (pool !== 'junior' && pool !== 'medium') return false;
  const { freeAt, juniorFreeCount } = draws.of(role);
  const isLeft = pool === 'medium' || juniorFreeCount < setting('draw_junior_free_time');
  return isLeft && freeAt[pool] <= role.world.now() + GRACE;
}

/** `camp`: the camp of the heroes that can come. */
function draw(role: Role, pool: Pool, ten: number, camp = 0): { dropData: Drop[] } {
  demandOpen(role, OPEN[pool] ?? 'open_lv_recruit');
  const own = (name: string) => setting(`draw_${pool}_${name}` as Setting);
  const times = ten ? 10 : 1;
  if (times === 1 && isFree(role, pool)) {
    const { freeAt, juniorFreeCount } = draws.of(role);
    draws.change(role, {
      freeAt: { ...freeAt, [pool]: role.world.now() + own('cd') },
      juniorFreeCount: juniorFreeCount + (pool === 'junior' ? 1 : 0),
    });
  } else {
    const prices = drawPrices(pool, times === 10, setting);
    const { itemId, need } = prices.find((price) => role.count(price.itemId) >= price.need) ?? prices[0];
    role.pay([[itemId, need]], REFUSALS[pool]);
  }
  const rewards = {
    first: own('dropid_first'),
    normal: own('dropid_normal') + camp,
    special: own('dropid_disturb') + camp,
    every: own('disturb_time'),
  };
  const dropData = Array.from({ length: times }, () => give(role, drawn(nextReward(role, pool + camp, rewards))));
  did(role, `${pool} summons`, times);
  draws.change(role, { score: draws.of(role).score + times * own('score') });
  return { dropData };
}

/** The pool of gems that an activity opens. */
const gemPool = (role: Role, activity: number) =>
  activityOf(role, activity, commondefine.ACTIVITY_TP.DrawItem).cases[1];

/** A box for every `size` draws. */
function takeBox(role: Role, counter: 'itemCount' | 'treasureCount', size: number): void {
  const count = draws.of(role)[counter];
  demand(count >= size, 'insufficient_conditions');
  draws.change(role, { [counter]: count - size });
}

// --- market chests

function buyChest(role: Role, drawType: number): { dropData: Drop[]; drawType: number } {
  const { ticketId, ticketNum, item, costNum, freeTime } = chestOf(role, drawType);
  const { bazaarDraw } = draws.of(role);
  const now = role.world.now();
  if (freeTime && (bazaarDraw[drawType]?.refreshTime ?? 0) + freeTime < now + GRACE) {
    draws.change(role, { bazaarDraw: { ...bazaarDraw, [drawType]: { refreshTime: now } } });
  } else {
    const hasTickets = ticketNum > 0 && role.count(ticketId) >= ticketNum;
    role.pay([hasTickets ? [ticketId, ticketNum] : [item, costNum]]);
  }
  return { dropData: openChest(role, drawType), drawType };
}

export default {
  load: { onSetDrawDB: told },

  newDay(role) {
    draws.change(role, { juniorFreeCount: 0 });
  },

  adverts: { 5: (role) => openChest(role, 1), 6: (role) => openChest(role, 2) },

  requests: {
    drawJunior: (role, ten: number) => draw(role, 'junior', ten),
    drawMedium: (role, ten: number) => draw(role, 'medium', ten),
    drawFriend: (role, ten: number) => draw(role, 'friend', ten),
    drawSenior(role, ten: number, camp: number) {
      demand([1, 2, 3].includes(camp), 'common_game_praram');
      return draw(role, 'senior', ten, camp);
    },

    drawTreasure(role, ten: number) {
      const drops = draw(role, 'treasure', ten);
      draws.change(role, { treasureCount: draws.of(role).treasureCount + drops.dropData.length });
      return drops;
    },
    drawTreasureReward(role) {
      takeBox(role, 'treasureCount', setting('draw_treasure_box_times'));
      return { dropData: role.give([[setting('draw_treasure_box_reward'), 1]]) };
    },

    drawItems(role, ten: number, activity: number) {
      const pool = gemPool(role, activity);
      demandOpen(role, 'open_lv_holy');
      role.pay([[pool.draw_item_id, ten ? pool.draw_ten_cost : pool.draw_one_cost]]);
      const dropData = Array.from({ length: ten ? 10 : 1 }, () => give(role, chestGoods(role, pool.draw_dropid)));
      draws.change(role, { itemCount: draws.of(role).itemCount + dropData.length });
      return { dropData };
    },
    drawItemsReward(role, activity: number) {
      const pool = gemPool(role, activity);
      takeBox(role, 'itemCount', pool.draw_box_times);
      return { dropData: role.give([chestGoods(role, pool.draw_box_dropid)]) };
    },

    /** The box that a summon score buys. */
    reward(role) {
      const isOpen =
        role.record.level >= setting('draw_reward_role_lv') || vipRights(role).lv >= setting('draw_reward_vip_lv');
      demand(isOpen, 'role_common_level');
      const score = draws.of(role).score - setting('draw_reward_cost_score');
      demand(score >= 0, 'insufficient_conditions');
      draws.change(role, { score });
      return { dropData: role.give([[setting('draw_score_rewardId'), setting('draw_score_rewardNum')]]) };
    },

    BazaarDraw: (role, drawType: number) => buyChest(role, drawType),
  },
} satisfies ServerModule<'Recruit'>;
