import { expect, test } from 'vitest';
import { DIAMOND } from '#data/goods';
import { inBrowser } from './browser';
import { Hand } from './hand';

/** Diamonds for the chest that gives ten things. */
const PRICE = 1000;
/** px between two cells of the market, on a page of 360 by 640. */
const CELL = 106;

inBrowser('the market', ({ open }) => {
  test('a new player spends all he has, buys diamonds and opens a chest with them', async () => {
    const page = await open('?play=wren');
    const hand = new Hand(page);
    const diamonds = () =>
      hand.ask<number>('data/tables/clientdb', `clientdb.instance.getDataByID(${DIAMOND}).getCount()`);
    await hand.find('onhookview');
    await hand.press('btn_3700');

    // The first of three cells. The last page must be there, because the pages above it move until then.
    await hand.find('layer_market_shop/cell_market_shop');
    const { x, y } = await hand.rest('layer_market_gold/cell_market_gold');
    await page.mouse.click(x - 2 * CELL, y);
    await hand.press('btn_max');
    await hand.press('btn_buy');
    await hand.press('node_continue');
    expect(await diamonds()).toBe(0);

    // Not enough diamonds for a chest: its button shows the ways to get more.
    await hand.press('layer_market_draw/cell_market_draw2/btn_go');
    await hand.press('obtainwaytip/btn_close');
    await hand.press('layer_market_recharge/cell_recharge');
    await hand.press('dialogs/btn_2');
    await hand.press('node_continue');
    const bought = await diamonds();
    expect(bought).toBeGreaterThan(PRICE);

    await hand.press('layer_market_draw/cell_market_draw2/btn_go');
    // It shows when all ten things have been shown.
    await hand.find('draw_again');
    expect(await diamonds()).toBe(bought - PRICE);
  });
});
