import { part } from '#engine/prefab';
import { rechargeview } from '#shop/topup/rechargeview';
import { vipHeader } from '#shop/vip/vipheader';
import { moonGate } from '#ui/growth/moongate';
import { tabView } from '#ui/views/tabview';

export default () =>
  tabView('rechargeview', part(rechargeview), moonGate('role'), vipHeader('header', { at: [0, 46] }));
