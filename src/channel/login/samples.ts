import loginview from '#channel/login/loginview.prefab';
import startentergame from '#channel/login/startentergame.prefab';
import { Backdrop } from '#engine/picture/backdrop';
import { instantiate, type Prefab, part, sprite } from '#engine/prefab';
import { logindata } from '#net/account/logindata';
import { socketmanager } from '#net/link/socketmanager';
import loadview from '#net/loading/loadview.prefab';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { layOut, type Samples } from '#ui/sampling';

const tips = tipsmanager.instance;
/** Lays the view above the running game, which stays logged in. */
const show = (view: Prefab) => () => layOut(sprite('', 'ui/scene/login', { with: part(Backdrop) }), instantiate(view));

export default {
  'prefab/login/loginview': show(loginview),
  'prefab/load/loadview': show(loadview),
  'prefab/login/startentergame': () => {
    const { instance } = socketmanager;
    const { close } = instance;
    instance.close = () => {};
    show(startentergame)();
    instance.close = close;
  },
  'prefab/login/serverlist': () => {
    const names = ['青云初晓', '沧海听潮', '落霞孤鹜', '寒江独钓', '紫竹观月', '昆仑积雪', '太虚剑意', '桃源问津'];
    const { instance } = logindata;
    const { myData, onComplete } = instance;
    // Else these data would log the running game in again.
    instance.onComplete = () => {};
    instance.myData = { ...myData!, loginTrack: [3, 1], role_list: { 3: { level: 48 } } };
    const server = { ...instance.getGameServerList()[0], state: 1, isNewState: 0 };
    instance.setGameServerList(names.map((name, i) => ({ ...server, name, gameID: i + 1, activeState: 1 + (i % 3) })));
    instance.onComplete = onComplete;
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
} satisfies Samples;
