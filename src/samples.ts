import { ask } from '#data/ask';
import type { ObjectRecord } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { column } from '#engine/build';
import { engine } from '#engine/engine';
import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { initAttr } from '#heroes/power/attributes';
import { playerdata } from '#main/player/playerdata';
import { logindata } from '#net/account/logindata';
import { changeRow } from '#ui/attributes/changerow';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';
import { preview } from './preview';
import { widgetSamples } from './widgetsamples';

const tips = tipsmanager.instance;

const ITEMS = [43001, 43002, 42102, 40103, 40011, 40586, 42001, 41007, 40303, 40051, 40601, 41002, 42114];
const goods = (count: number) => ITEMS.slice(0, count).map((id, i) => ({ id, count: 5 ** i }));
/** A stack in the bag. */
const stack = (id: number, count: number): ObjectRecord => ({
  getBase: () => clientdb.instance.getData('item')![id],
  getCount: () => count,
  setCount: () => {},
});

const attributes = initAttr({
  1: 128000,
  2: 8600,
  3: 4300,
  201: 1500,
  1003: 850,
  1008: 36,
  1013: 420,
  1022: 1250,
  1032: 300,
  1040: 2,
});

/** How popups are opened that need something to show, by their prefab. */
export const samples: Record<string, () => void> = {
  ...widgetSamples,
  'prefab/common/flytip': () => {
    for (const text of ['铜钱不足', '强化成功', '<color=#ffe29a>云中鹤</color>加入了队伍']) tips.flyMsg(text);
  },
  'prefab/common/getrewardtip': () =>
    tips.showGetRewardTip(goods(13).map(({ id, count }) => ({ objectID: id, objectCount: count }))),
  'prefab/tips/leveluptip': () => {
    playerdata.instance.setRoleData({ roleID: 1, level: 29 });
    playerdata.instance.updateRoleData({ level: 31 });
  },
  'prefab/tips/unlocksystemtip': () => tips.showTip('prefab/tips/unlocksystemtip', [{ obtainWayID: 7, openLv: 12 }]),
  'prefab/tips/confirmtip': () =>
    tips.showConfirm(
      console.log,
      null,
      '当前结晶不足，是否立即充值？充值后可获得<color=#c8452f>双倍结晶</color>，仅限首次。',
    ),
  'prefab/tips/confirmtip2': () => tips.showConfirm2(console.log, '是否花费100结晶购买？', console.log),
  'prefab/tips/choosetip': () => tips.showChooseTip(goods(4), console.log),
  'prefab/tips/helptip': () => tips.showHelpTip(3100),
  'prefab/tips/confirmrewardtip': () =>
    tips.showConfirmRewardTip(() => {}, goods(3), '进度宝箱', '活跃度达到60可领取', 1),
  'prefab/tips/rewardpreviewtip': () => tips.showRewardPreviewTip('通关后有机会获得以下奖励', goods(7)),
  'prefab/sevenday/boxrewardtip': () =>
    tips.showBoxRewardTip(
      goods(4).map(({ id, count }) => ({ itemID: id, itemNum: count })),
      '完成全部目标后开启',
    ),
  'prefab/obtain/obtainwaytip': () => tips.showObtainwaytip(40102),
  'prefab/obtain/buyitemtips': () => tips.showBuyItemTips(40101),
  'prefab/cruise/buytimestip': () =>
    tips.showTip('prefab/cruise/buytimestip', {
      curTimes: 188,
      maxTimes: 200,
      costId: 43002,
      costNum: 20,
      maxCount: 30,
    }),
  'prefab/tips/buytip': () => tips.showBuyTip('是否花费50结晶购买一次扫荡？', '今日剩余购买次数：3', console.log, 3),
  'prefab/tips/iconinfotip': () => tips.showIconInfoTip(stack(40002, 36), true),
  'prefab/tips/onekeytip': () => tips.showOneKeyTip(4, stack(42002, 12), console.log, 5),
  'prefab/tips/onekeychoosetip': () => tips.showOneKeyChooseTips(stack(42141, 150), console.log),
  'prefab/tips/addattrtip': () => tips.showAddAttrTip(attributes),
  'prefab/tips/addattrtipforpet': () => tips.showAddAttrtipforpet(attributes),
  'prefab/tips/attrchangetip': () =>
    tips.showAttrChangeTip({ title: '战力', oldValue: 981234, value: 1284600, addValue: 303366 }, []),
  'prefab/tips/attrfulltip': () =>
    tips.showAttrFullTip({ getBase: () => clientdb.instance.getData('pet')![10001], getAttr: () => attributes }),
  'prefab/tips/halotip': () => tips.showHaloTip({ 1: 0, 2: 3, 3: 1, 4: 3 }),
  'prefab/tips/skillmsg': () => {
    const icon = engine.scene!.add(node('icon', { at: [-300, 40] }));
    const skill = {
      name: '烈焰斩',
      type: 2,
      code: 'fire-spell-cast',
      descr: '对前方敌人造成<color=#f0b04a>180%</color>攻击的火系伤害，并灼烧3秒。',
    };
    tips.showSkillMsg(icon, { getBase: () => ({ baseQuality: 4 }), getAwake: () => 3 }, skill, 8);
  },
  'prefab/rolecreatetip/rolecreatetip': () => tips.showTip('prefab/rolecreatetip/rolecreatetip'),
  'prefab/playerinfo/playerinfo': () => {
    const record = { roleID: 12000001, roleName: '云中鹤', level: 36, exp: 94200, sex: 1, face: 1, frame: 1 };
    playerdata.instance.setRoleData(record);
    tips.showSelfSettingInfo();
  },
  'prefab/playerinfo/settip': tips.showSetTips,
  'prefab/playerinfo/redeemcodetip': tips.showRedeemCodeTip,
  'prefab/tips/sharetip': tips.showShartTips,
  'prefab/tips/loadingtip': tips.showLoadingTip,
  eftchangecell: () => {
    const rows = [0, 1, 2, 3].map((kind) => {
      const row = changeRow();
      row.getComponent(eftchangecell)!.setType(kind);
      row.getComponent(eftchangecell)!.setData({ type: [1, 2, 1003, 1022][kind], cur: 1280, next: 1360 });
      return row;
    });
    engine.scene!.add(
      sprite('sheet', 'ui/panel/inner', { size: [600, 260] }, column('rows', { spacingY: 8 }, ...rows)),
    );
  },
  'prefab/login/serverlist': () => {
    const names = ['青云初晓', '沧海听潮', '落霞孤鹜', '寒江独钓', '紫竹观月', '昆仑积雪', '太虚剑意', '桃源问津'];
    const server = { host: '', port: 0, state: 1, isNewState: 0 };
    const { instance } = logindata;
    instance.setGameServerList(names.map((name, i) => ({ ...server, name, gameID: i + 1, activeState: 1 + (i % 3) })));
    instance.initMySerData({ aUUID: '', time: 0, loginToken: '', loginTrack: [3, 1], role_list: { 3: { level: 48 } } });
    tips.showServerList(2, 3, console.log);
  },
  'prefab/login/noticetips': () => {
    const notice = { order: 1, edit_time: 0, content: '{"ops":[{"insert":"新区「仙路初开」现已开启！"}]}' };
    logindata.instance.updateNoticeData(['开服公告', '修行须知'].map((title) => ({ ...notice, title })));
    tips.showNoticeTips();
  },
  'prefab/login/agetip': () => tips.showAgeTips(2),
  'prefab/login/xyconfirmtip': () => tips.showLoginXYConfirm(console.log),
  'prefab/login/loginerrortip': () =>
    tips.showTip('prefab/login/loginerrortip', { resp: { code: 'common_game_maintain' }, callFunc: console.log }),
  'prefab/tips/registertip': () => tips.showRegisterTip(console.log),
  'prefab/activity/optionalitemstip': () => {
    const canChoiceList = goods(7).map(({ id, count }, i) => ({ objectID: id, objectNum: count, isChose: i === 2 }));
    tips.showOptionalItemsTip({ canChoiceList }, console.log);
  },
};

/** Shows a prefab with the tables and texts loaded: as its sample opens it, or alone. */
export async function showSample(path: string): Promise<void> {
  if (!path.startsWith('scene/')) await loadGame();
  if (!samples[path]) return preview(path);
  const ground = sprite('img_bg', 'ui/scene/main', { with: part(Backdrop) });
  ask.roleVo = () => ({ level: 36, gold: 523000, diamond: 1280, payDiamond: 60, hp: 88, exp: 4200 });
  engine.run(node('scene', { at: [360, 640] }, ground, tipLayers()));
  samples[path]();
}
