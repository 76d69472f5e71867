import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { Hand } from './hand';

inBrowser('a battle that fights by itself', ({ open }) => {
  test('a daily copy is entered from the trials, watched, skipped and won', async () => {
    const hand = new Hand(await open('?play=mila&level=16&stage=8'));
    await hand.comeHome();
    await hand.press('btn_900');
    await hand.press('btn_8200');
    expect((await hand.find('tries_uses/text_left')).text).toBe('2');
    await hand.press('btn_fight');
    await hand.press('battleview/btn_skip');
    await hand.find('gameover/goods');
    await hand.touch(8, 600);
    expect((await hand.find('tries_uses/text_left')).text).toBe('1');
    expect((await hand.find('btn_fight/text_btn')).text).toBe('扫荡');
  });

  test('a floor of the tower is entered from the trials, won, and the next one after it', async () => {
    const hand = new Hand(await open('?play=tara&level=24&stage=14'));
    await hand.comeHome();
    await hand.press('btn_900');
    await hand.press('btn_5400');
    await hand.press('btn_1');
    const floor = async () => Number((await hand.find('string_prizes/text_prelay')).text);
    const before = await floor();
    await hand.press('btn_challenge');
    await hand.press('battleview/btn_skip');
    await hand.press('gameover/btn_next');
    await hand.press('battleview/btn_skip');
    await hand.find('gameover/goods');
    await hand.touch(8, 600);
    expect(await floor()).toBe(before + 2);
  });

  test('a stage of the trial road is won for its stars, and the road goes on with the next', async () => {
    const hand = new Hand(await open('?play=rona&level=36&stage=30'));
    await hand.comeHome();
    await hand.press('btn_900');
    await hand.rest('btn_2200');
    await hand.drag([180, 450], [180, 200]);
    await hand.press('btn_2200');
    const stars = async () => Number((await hand.find('text_starvalue')).text);
    const before = await stars();
    await hand.press('node_new');
    const stage = (await hand.find('trialroadtip/text_infotitle')).text;
    await hand.press('trialroadtip/btn_fight');
    await hand.press('battleview/btn_skip');
    await hand.find('gameover/goods');
    await hand.touch(8, 600);
    expect((await hand.find('trialroadtip/text_infotitle')).text).not.toBe(stage);
    expect(await stars()).toBeGreaterThan(before);
  });
});
