import { gathermanager } from '#battle/entry/gathermanager';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { Toggle } from '#engine/touch/toggle';
import { Server } from '#net/link/csdefmanager';
import { AssetType, resmanager } from '#startup/resmanager';
import { BOX } from '#ui/boxes/progressbox';
import type { progressboxes } from '#ui/boxes/progressboxes';
import type { Goods } from '#ui/goods/goods';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/ksttips': ksttips;
  }
}

type Reward = Row<'knightreward'>;

/** Button of the reward popup for each state of a box: grey, claim, or a mark. */
const CLAIMS = { [BOX.FAR]: 2, [BOX.READY]: 1, [BOX.TAKEN]: 3 };

const battle = gathermanager.instance;
const tips = tipsmanager.instance;

/** Chivalry: points for helping weaker players, and the boxes they open. */
export class ksttips extends basetip {
  text_count!: Label;
  boxes_points!: progressboxes;
  btn_shop!: Button;
  check_gou!: Toggle;

  override onLoad(): void {
    super.onLoad();
    this.btn_shop.active = !!resmanager.instance.getBundle(AssetType.Prefab, 'prefab/shop/shopexchangetip');
    this.onPress(this.btn_shop, () => tips.showShopExchangeTip(SYS_VIEW_ENUM.ONHOOK));
    this.check_gou.onClick(() => {
      this.#tick();
      Server.MainLine.callModifySetting({ ks: battle.getIsOnlyGetChivalrous() ? 0 : 1 });
    }, this);
    this.redraw();
  }

  override redraw(): void {
    this.#tick();
    this.#draw();
  }

  /** Shows what the servers have stored, not what was pressed. */
  #tick(): void {
    this.check_gou.checked = battle.getIsOnlyGetChivalrous();
  }

  #draw(): void {
    const { ks = 0 } = battle.getServerData();
    const most = setting('knight_limit_day');
    this.text_count.text = `侠义值 ${ks}/${most}`;
    const rewards = clientdb.instance.rows('knightreward');
    const boxes = rewards.map((reward) => ({ goal: reward.knightNum, state: stateOf(reward) }));
    this.boxes_points.show(ks, boxes, (i) => open(rewards[i]));
  }
}

function stateOf({ ID, knightNum }: Reward): BOX {
  const { ks = 0, ksr = [] } = battle.getServerData();
  if (ks < knightNum) return BOX.FAR;
  return ksr.includes(ID) ? BOX.TAKEN : BOX.READY;
}

function open(reward: Reward): void {
  const state = stateOf(reward);
  const take = () => {
    if (state === BOX.FAR) {
      tips.flyMsg('还不能领取该奖励！');
      return;
    }
    Server.MainLine.callTakeKnightReward(reward.ID);
  };
  tips.showConfirmRewardTip(
    take,
    goodsOf(reward),
    '侠义奖励',
    text(108021, reward.knightNum),
    CLAIMS[state],
    text(108012),
  );
}

const goodsOf = (reward: Reward): Goods[] =>
  ([1, 2, 3, 4, 5, 6] as const)
    .map((i) => ({ id: reward[`reward${i}`], count: reward[`rewardNum${i}`] }))
    .filter(({ id, count }) => id && count > 0);
