import {
  BREAK_PILL,
  DIAMOND,
  FORGE_STONE,
  GOLD,
  GRADE_STONE,
  SOUL_STONE,
  STAR_STONE,
  THUNDER_CHARM,
} from '#data/goods';
import { instantiate, node } from '#engine/prefab';
import { c_costitem } from '#ui/icons/c_costitem';
import costitem from '#ui/icons/c_costitem.prefab';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { c_icon, type IconRecord } from '#ui/icons/c_icon';
import icon from '#ui/icons/c_icon.prefab';
import { CActivityIcon } from '#ui/icons/kinds/c_activityicon';
import activityicon from '#ui/icons/kinds/c_activityicon.prefab';
import { c_animalsicon } from '#ui/icons/kinds/c_animalsicon';
import animalsicon from '#ui/icons/kinds/c_animalsicon.prefab';
import { c_artifact } from '#ui/icons/kinds/c_artifact';
import artifact from '#ui/icons/kinds/c_artifact.prefab';
import { c_skillicon } from '#ui/icons/kinds/c_skillicon';
import skillicon from '#ui/icons/kinds/c_skillicon.prefab';
import { c_specialequipicon } from '#ui/icons/kinds/c_specialequipicon';
import specialequipicon from '#ui/icons/kinds/c_specialequipicon.prefab';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { board, layOut, type Samples } from '#ui/sampling';
import { basetopview } from '#ui/views/basetopview';
import topbar from '#ui/views/basetopview.prefab';
import { c_uitablist } from '#ui/views/c_uitablist';
import uitablist from '#ui/views/c_uitablist.prefab';

const thing = (kind: number, quality: number, code: string, name: string, more: Partial<IconRecord> = {}) => ({
  getBase: () => ({ ID: kind * 10000 + 1, quality, code, name, camp: 1 + (quality % 4), type: 1 + (quality % 4) }),
  ...more,
});
const five = [0, 1, 2, 3, 4];

const items = [GOLD, DIAMOND, BREAK_PILL, 42101, STAR_STONE].map((id, i) => (widget: c_icon) => {
  widget.setItemId(id);
  widget.setCount([5, 280, 12800, 2500000, 123456789][i]);
});
const costs = [GRADE_STONE, FORGE_STONE, STAR_STONE, SOUL_STONE, THUNDER_CHARM].map((id, i) => (widget: c_icon) => {
  widget.setItemId(id);
  widget.setCount({ owner: [3, 5, 1234567, 80, 0][i], need: [5, 5, 2000000, 9, 1][i] });
  widget.showNameBottom(2, 0x4a3521);
});
const heroes = five.map((i) => (widget: c_icon) => {
  const name = i % 2 ? '云中鹤' : '太虚玄天剑尊';
  const levels = { getLevel: () => 36 + 50 * i, getAwake: () => i, getBigGrade: () => i };
  widget.setItem(thing(1, i + 3, 'monk-face', name, levels));
  widget.showPetBottom();
  widget.showNameBottom();
});
const swords = five.map((i) => (widget: c_icon) => {
  const piece = {
    isEquipped: true,
    getLevel: () => 120,
    equipGrade: 9,
    getStarLevel: () => i * 3,
    getAdvance: () => i + 2,
  };
  widget.setItem(thing(3, i + 4, 'broadsword', '青锋剑', piece));
  widget.setEquipUpQuality();
});
const states: ((widget: c_icon) => void)[] = [
  (widget) => widget.showAdd(),
  (widget) => widget.showLock('30级'),
  (widget) => {
    widget.setItemId(40003);
    widget.showFrist(true);
  },
  (widget) => {
    widget.setItemId(THUNDER_CHARM);
    widget.setChecked(true);
  },
  (widget) => {
    widget.setItemId(GRADE_STONE);
    widget.showChangeItem(GOLD, 500);
    widget.gray();
  },
];
const instruments = five.map((i) => (widget: c_icon) => {
  widget.setItem(thing(23, i + 4, 'crystal-shine', '玄光镜'));
  widget.showFaQiStar([3, 8, 14, 18, 6][i]);
  widget.showFaqiProb(136500);
});

const suit = (suitId: number) => ({ getBase: () => ({ suitId }) });

export default {
  'prefab/common/c_icon': board(icon, c_icon, 5, [...items, ...costs, ...heroes, ...swords, ...states, ...instruments]),
  'prefab/common/c_faceicon': board(
    faceicon,
    c_faceicon,
    4,
    [...five, 5, 6, 7].map((i) => (widget) => {
      widget.setData(i + 1, false, 100010, null, i + 1);
      widget.setLevel(i * 20);
    }),
  ),
  'prefab/common/c_costitem': board(
    costitem,
    c_costitem,
    2,
    [GRADE_STONE, GOLD, 42112].map((itemId, i) => (widget) => widget.setData({ itemId, need: [20, 50000, 3][i] })),
  ),
  'prefab/common/c_animalsicon': board(
    animalsicon,
    c_animalsicon,
    5,
    five.map((i) => (widget) => {
      const row = { ID: 110001, code1: 'fox-head' };
      widget.setSvrData({ getBase: () => row, quality: i + 2, level: i * 20, star: i });
      widget.showOnPos(i === 1);
      widget.showCanActive(i === 2);
      widget.showPices(i === 3);
    }),
  ),
  'prefab/common/c_artifact': board(
    artifact,
    c_artifact,
    4,
    [[], [suit(1)], [suit(1), suit(2)], [suit(1), suit(1)]].map((pair) => (widget) => widget.setData(...pair)),
  ),
  'prefab/common/c_specialequipicon': board(
    specialequipicon,
    c_specialequipicon,
    4,
    [0, 1, 2, 3].map((i) => (widget) => {
      const row = { specialEquip_icon: 'gem-pendant', specialEquip_name: '玲珑玉佩' };
      widget.setData({ getBase: () => row, getSpecialEquip: () => ({ quality: i, grade: i * 7, star: i }) });
    }),
  ),
  'prefab/common/c_skillicon': board(
    skillicon,
    c_skillicon,
    5,
    five.map((i) => (widget) => {
      const skill = { name: '', descr: '', code: 'fire-spell-cast', type: 1 + (i % 2) };
      widget.setData({ getBase: () => ({ baseQuality: 4 }) }, skill, i + 6, i === 4 ? 2 : 1);
    }),
  ),
  'prefab/common/c_activityicon': board(
    activityicon,
    CActivityIcon,
    3,
    ['每日签到', '首充大礼包活动', '幸运转盘'].map((activity_name, i) => (widget) => {
      widget.setData(i, { activity_name, activity_icon: 'activity/activity_2001' });
      widget.showSelEft(i === 1);
    }),
  ),
  'prefab/common/c_uitablist': board(
    uitablist,
    c_uitablist,
    1,
    [
      ['好友', '我的好友申请'],
      ['强化', '升品', '升星', '铸魂大师', '宝石'],
      ['一', '二', '三', '四', '五', '六', '七'],
    ].map((titles) => (widget) => {
      widget.setMaxWidthSize({ width: 620, height: 76 });
      widget.setTabTitleList(titles, 0, [0, 0, 0, 99]);
      widget.gotoTab(0);
      widget.redPointActive(1, true);
    }),
  ),
  'prefab/common/basetopview': () => {
    const bar = instantiate(topbar);
    layOut(bar);
    bar.getComponent(basetopview)!.setHelpCfg(500);
  },
  'prefab/tips/skillmsg': () => {
    const icon = node('icon', { at: [-300, 40] });
    layOut(icon);
    const skill = {
      name: '烈焰斩',
      type: 2,
      code: 'fire-spell-cast',
      descr: '对前方敌人造成<color=#f0b04a>180%</color>攻击的火系伤害，并灼烧3秒。',
    };
    tipsmanager.instance.showSkillMsg(icon, { getBase: () => ({ baseQuality: 4 }), getAwake: () => 3 }, skill, 8);
  },
} satisfies Samples;
