import { column } from '#engine/build';
import { instantiate, type node, sprite } from '#engine/prefab';
import type { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { emblem, leaf, present } from '#ui/rewards/leads';
import { packRow, packrow } from '#ui/rewards/packrow';
import { progressRow, progressrow } from '#ui/rewards/progressrow';
import { GAP } from '#ui/rewards/rewardcell';
import { trackRow, trackrow } from '#ui/rewards/trackrow';
import { layOut, type Samples, sampleGoods } from '#ui/sampling';

const say = (words: string) => () => tipsmanager.instance.flyMsg(words);
const goods = sampleGoods(8);

const goal = (title: string, now: number, taken: boolean, go?: () => void) => ({
  lead: leaf('登录', 3, '天'),
  title,
  goods: goods.slice(0, 4),
  progress: [now, 3] as const,
  taken,
  claim: say('领取'),
  go,
});
const pack = (bought: number, price: number, quality: number) => ({
  lead: present(quality),
  title: '神兵礼包',
  goods: goods.slice(3, 7),
  price,
  oldPrice: 2 * price,
  bought,
  most: 3,
  buy: say('购买'),
});
const tracks = (now: number, stage: number, open: boolean) => ({
  lead: leaf('等级', 3),
  title: '赏金功勋',
  goods: goods.slice(0, 2),
  paid: goods.slice(2, 5),
  progress: [now, 300] as const,
  stage,
  open,
  claim: say('领取'),
  unlock: say('解锁'),
});

/** Shows rows on paper, like in lists. */
const sheet = (...rows: ReturnType<typeof node>[]) =>
  layOut(
    sprite('', 'ui/panel/list', { size: [800, 1400] }),
    column('', { at: [0, 626], anchor: [0.5, 1], size: [648, 0], spacingY: GAP }, ...rows),
  );

const filled = <T extends basecomponent & { setData(data: never): void }>(
  prefab: () => ReturnType<typeof node>,
  type: new () => T,
  data: Parameters<T['setData']>[0],
) => {
  const made = instantiate(prefab);
  made.getComponent(type)!.setData(data);
  return made;
};

export default {
  rewardrows: () =>
    sheet(
      filled(progressRow, progressrow, goal('累计登录3天', 3, false)),
      filled(progressRow, progressrow, goal('累计登录3天', 3, true)),
      filled(progressRow, progressrow, goal('累计登录3天', 1, false)),
      filled(progressRow, progressrow, {
        ...goal('挑战主线关卡3次', 1, false, say('前往')),
        lead: emblem('icon/crossed-swords', 4, '活跃+10'),
      }),
      filled(progressRow, progressrow, {
        ...goal('单笔充值648元', 1, false, say('充值')),
        ready: true,
        goesOn: true,
        goText: 190052,
      }),
      filled(packRow, packrow, pack(1, 300, 6)),
      filled(packRow, packrow, pack(0, 0, 3)),
      filled(packRow, packrow, pack(3, 30, 4)),
    ),
  trackrows: () =>
    sheet(
      filled(trackRow, trackrow, tracks(300, 1, true)),
      filled(trackRow, trackrow, tracks(300, 0, false)),
      filled(trackRow, trackrow, tracks(300, 1, false)),
      filled(trackRow, trackrow, tracks(420, 2, true)),
      filled(trackRow, trackrow, tracks(120, 0, false)),
    ),
} satisfies Samples;
