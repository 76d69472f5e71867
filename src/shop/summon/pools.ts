import { setting } from '#data/tables/setting';
import { drawPrices } from '#data/tools/drawprice';
import { holymanager } from '#equipment/gems/holymanager';
import type { FreePool } from '#main/player/drawdata';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { Drawer } from '#shop/draws/drawer';
import { type GemPool, gems } from '#shop/summon/gempool';
import type { Odds } from '#ui/goods/showchances';
import { lacking } from '#ui/growth/spend';

/** Draws cost tickets if there are enough, else diamonds where the pool takes them; with `free` some cost nothing. */
function pool(name: string, ask: (ten: number) => boolean, free?: FreePool): Drawer {
  return {
    price(isTen) {
      if (free && !isTen && playerdata.instance.isFreeDraw(free)) return [];
      const prices = drawPrices(name, isTen, setting);
      return [prices.find((price) => lacking([price]) === undefined) ?? prices.at(-1)!];
    },
    drawAgain: (isTen) => ask(isTen ? 1 : 0),
  };
}

/** `camp`: only heroes of this camp are drawn. */
export const oddsOf = (pool: 'junior' | 'medium' | 'friend' | 'senior', camp = 0): Odds => ({
  normal: setting(`draw_${pool}_dropid_normal`) + camp,
  special: setting(`draw_${pool}_dropid_disturb`) + camp,
  every: setting(`draw_${pool}_disturb_time`),
});

/** The camp chosen for the camp's summons. */
export const camp = { chosen: 1 };

let known: GemPool | undefined;
/** The last pool of gems: its screen may still be open when it closes; the servers then refuse to draw. */
export const gemPool = (): GemPool => {
  known = gems.pool() ?? known;
  return known!;
};

export const pools = {
  junior: pool('junior', (ten) => Server.Recruit.drawJunior(ten), 'junior'),
  medium: pool('medium', (ten) => Server.Recruit.drawMedium(ten), 'medium'),
  friend: pool('friend', (ten) => Server.Recruit.drawFriend(ten)),
  senior: pool('senior', (ten) => Server.Recruit.drawSenior(ten, camp.chosen)),
  treasure: pool('treasure', (ten) => Server.Recruit.drawTreasure(ten)),
  gems: {
    price(isTen) {
      const { draw_item_id: itemId, draw_one_cost, draw_ten_cost } = gemPool();
      return [{ itemId, need: isTen ? draw_ten_cost : draw_one_cost }];
    },
    drawAgain: (isTen) => Server.Recruit.drawItems(isTen ? 1 : 0, gemPool().activity),
    allowed: (isTen) => !holymanager.instance.isHolyBagFull(isTen ? 10 : 1),
  },
} satisfies Record<string, Drawer>;
