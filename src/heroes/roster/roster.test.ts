import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { EXPERIENCE } from '#data/goods';
import { text } from '#data/text';
import { play } from '#engine/engine';
import { Sprite } from '#engine/picture/sprite';
import { instantiate } from '#engine/prefab';
import { allOf, find, middle, press, showScene, tap, textOf } from '#engine/testing';
import type { AwakePick } from '#heroes/awakening/awakening';
import picker from '#heroes/awakening/selectawakeItem.prefab';
import { selectawakeitem } from '#heroes/awakening/selectawakeitem';
import { holds } from '#heroes/hero/holds';
import { petmanager } from '#heroes/hero/petmanager';
import { herocard } from '#heroes/roster/herocard';
import handbook from '#heroes/roster/pethandbooktip.prefab';
import petlist from '#heroes/roster/petlist.prefab';
import panorama from '#heroes/roster/petpanoramatip.prefab';
import { petrebirth } from '#heroes/roster/petrebirth';
import rebirth from '#heroes/roster/petrebirth.prefab';
import { Server } from '#net/link/csdefmanager';
import { c_icon } from '#ui/icons/c_icon';
import { countOf } from '#ui/icons/recordof';
import { pxlistview } from '#ui/lists/pxlistview';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { c_uitablist } from '#ui/views/c_uitablist';

const [SPEAR, FIST] = [10031, 10033];
/** A card for any hero of quality 4. */
const ANYBODY = 49944;
const [SPEAR_JADE, FIST_JADE] = [47001, 47003];

const client = await startPlayer('lin');

const names = () => petmanager.instance.getRoster().map((one) => one.getBase().ID);
const isMarked = () => systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.PET_LIST);

test('gifts of jades call the first companions: each is met in person, and stands in the list once', async () => {
  expect(isMarked()).toBe(false);
  await client.give(EXPERIENCE, 300_000);
  await client.ask(() => Server.AwardCenter.oneTakeAward());
  expect([SPEAR_JADE, FIST_JADE].map(countOf)).toEqual([20, 20]);
  expect(isMarked()).toBe(true);

  showScene(instantiate(petlist));
  await client.settle();
  client.popups.length = 0;
  const firstCard = () => find('lv_heroes')!.getComponent(pxlistview)!.getItemByIdx(0)!.content!.children[0];
  expect([textOf('text_num'), textOf('text_name', firstCard())]).toEqual(['数量: 0/12', '云遥']);
  // Two quick taps summon him only once.
  await client.give(SPEAR_JADE, 20);
  await client.ask(() => {
    const { x, y } = middle(firstCard());
    for (let i = 0; i < 2; i++) tap(x, y);
  });
  await client.settle();
  expect([names(), countOf(SPEAR_JADE)]).toEqual([[SPEAR], 20]);
  expect(client.popups).toEqual([['prefab/summon/s_tenpetshow', SPEAR]]);
  expect([textOf('text_num'), textOf('text_support')]).toEqual(['数量: 1/12', '助战：全属性 +1%']);

  find('tabs_pages')!.getComponent(c_uitablist)!.gotoTab(1);
  await client.settle();
  await client.tap('btn_comp');
  expect([names(), petmanager.instance.getHeroes().length, isMarked()]).toEqual([[SPEAR, FIST], 4, false]);
  expect(client.popups.at(-1)).toEqual(['prefab/summon/s_tenpetshow', FIST]);
});

test('the hand book and the painted scroll tell who of a camp has joined', async () => {
  showScene(instantiate(handbook));
  await client.settle();
  // The book shows the rarest heroes only from a higher level on.
  expect([textOf('text_progress'), allOf(find('sv_groups')!, herocard).map((card) => card.img_bust.grey)]).toEqual([
    '云山收集进度(1/3)',
    [true, true, false],
  ]);
  showScene(instantiate(panorama));
  await client.settle();
  const lit = () =>
    find('node_pet')!
      .parts(Sprite)
      .filter(({ grey }) => !grey).length;
  expect([textOf('text_count'), textOf('text_noattr'), lit()]).toEqual(['收集数量：1/4', undefined, 1]);
  press('camps_pieces/img_2');
  await client.settle();
  expect([textOf('text_count'), textOf('text_noattr'), lit()]).toEqual(['收集数量：0/4', '暂无属性加成', 0]);
});

test('an awakening takes copies: nobody is offered who has none, and nobody twice', async () => {
  await client.give(SPEAR, 2);
  const [spear] = petmanager.instance.getRoster();
  const choose: Record<number, AwakePick[]> = {};
  const told: number[] = [];
  const open = async (itemID: number, needNum: number, idx: number) => {
    showScene(instantiate(picker));
    const callBack = (picks: AwakePick[], total: number) => {
      choose[idx] = picks;
      told.push(total);
    };
    find('selectawakeItem')!
      .getComponent(selectawakeitem)!
      .receive({ itemID, pet: spear, needNum, choose, idx, callBack });
    await client.settle();
    return allOf(find('lv_item')!, c_icon);
  };
  const pick = (icon: c_icon) => {
    const { x, y } = middle(icon.node);
    tap(x, y - 70);
    play(0.1);
  };
  const copies = await open(SPEAR, 2, 1);
  expect(copies.length).toBe(3);
  for (const place of [0, 1, 2, 0, 2]) pick(copies[place]);
  expect([told, textOf('text_num')]).toEqual([[1, 2, 1, 2], '已选择：2/2']);
  // The remaining copies fit a card for any hero of their quality; the other companion has no copy.
  expect((await open(ANYBODY, 1, 2)).length).toBe(1);
  expect((await open(SPEAR, 2, 1)).length).toBe(3);
  expect(textOf('text_num')).toBe('已选择：2/2');
});

test('a rebirth shows what it brings, asks for that once, and sends nobody away unchosen', async () => {
  showScene(instantiate(rebirth));
  const page = find('petrebirth')!.getComponent(petrebirth)!;
  page.updatePage();
  await client.settle();
  const asked = vi.spyOn(Server.Pet, 'reborn');
  const icons = () => allOf(find('lv_heroes')!, c_icon);
  const before = icons().length;
  expect(await client.ask(() => press('btn_comp'))).toEqual([text(203777)]);
  for (let i = 0; i < 3; i++) {
    const { x, y } = middle(icons()[0].node);
    await client.ask(() => tap(x, y));
    await client.settle();
  }
  expect([
    asked.mock.calls.length,
    allOf(find('lv_items')!, c_icon).map((icon) => icon.getData()!.getBase().ID),
  ]).toEqual([1, [SPEAR_JADE]]);
  const jades = countOf(SPEAR_JADE);
  await client.tap('btn_comp');
  expect([countOf(SPEAR_JADE) - jades, icons().length]).toEqual([20, before - 1]);
  // The reason why he can't leave is shown after a tap, not after each redraw.
  holds.push(() => 'busy');
  const { x, y } = middle(icons()[0].node);
  expect(await client.ask(() => tap(x, y))).toEqual(['busy']);
  expect(await client.ask(() => page.updatePage())).toEqual([]);
  holds.pop();
});
