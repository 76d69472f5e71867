import { rankMedal } from '#activity/lottery/rankmedal';
import faceicon from '#assets/res/prefab/common/c_faceicon';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { logindata } from '#net/account/logindata';
import type { LotteryPlace } from '#net/link/protocol';
import { paperText } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import { c_faceicon } from '#ui/icons/c_faceicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';
import { HEIGHT, WIDTH } from '#ui/rewards/rewardcell';

/** A player in the ranking, and what his place gives. */
export class tokenlotteryrankcell extends basecomponent {
  img_ground!: Sprite;
  node_rank!: Node;
  node_face!: Node;
  text_norank!: Label;
  text_name!: Label;
  text_score!: Label;
  text_noreward!: Label;
  goods_reward!: goodsshelf;

  setData({ rank, name, svrID, score, face, roleId, frame, lv }: LotteryPlace, goods: readonly Goods[]): void {
    const isPlaced = rank > 0;
    this.node_rank.destroyChildren();
    if (isPlaced) this.node_rank.add(rankMedal(rank));
    this.text_norank.active = !isPlaced;
    this.text_noreward.active = !isPlaced;
    this.text_name.text = svrID ? `${name}【${serverName(svrID)}】` : name;
    this.text_score.text = text(400028, score);
    this.goods_reward.show(goods);
    const icon = this.node_face.getComponent(c_faceicon)!;
    icon.setData(face, false, roleId, undefined, frame);
    icon.setLevel(lv);
  }
}

function serverName(id: number): string {
  const login = logindata.instance;
  const server = login.getGameServerData(id);
  return server ? `${server.gameID}.${server.name}` : (login.getGameServerList()[0]?.name ?? '');
}

export const tokenLotteryRankCell = (name = 'rankcell', place: Place = {}, ground = 'light'): Node =>
  node(
    name,
    { size: [WIDTH, HEIGHT], ...place, with: part(tokenlotteryrankcell) },
    sprite('img_ground', `ui/row/${ground}`, { size: [WIDTH, HEIGHT] }),
    node('node_rank', { at: [-274, 0] }),
    paperText('text_norank', 204103, { at: [-274, 0], size: [80, 30], fontSize: 24, bold: true }),
    nested('node_face', faceicon, { at: [-172, 2] }),
    paperText('text_name', '', { at: [-100, 46], anchor: [0, 0.5], size: [264, 32], fontSize: 24, bold: true }),
    paperText('text_score', '', { at: [308, 46], anchor: [1, 0.5], size: [136, 32], fontSize: 22, bold: true }),
    goodsShelf('goods_reward', { at: [-60, -22], size: 80 }),
    paperText('text_noreward', 400025, { at: [-100, -22], anchor: [0, 0.5], fontSize: 24, color: 0x8d7c62 }),
  );
