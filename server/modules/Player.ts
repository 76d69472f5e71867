import { DIAMOND, PAID_DIAMOND, STAMINA } from '#data/goods';
import { dayOf } from '#data/tools/calendar';
import { isNameReadable, isNameTooLong } from '#data/tools/names';
import { Refusal } from '#server/base/refusal';
import type { Role } from '#server/base/role';
import { demand, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { introduce } from '#server/battles/formations';
import { cast, roleOf } from '#server/cast/cast';
import { Wanderer } from '#server/cast/wanderer';
import type { ServerModule } from '#server/modules/module';
import { cruisePoints } from '#server/player/cruisepoints';
import { progress } from '#server/player/mainline';
import { claimStrength, strength } from '#server/player/strength';
import { isSparedAdverts, vip, vipRights } from '#server/player/vip';
import { tellWaiting, waitingFor } from '#server/player/waiting';
import { duels } from '#server/rankings/season';
import { guildOf } from '#server/social/guilds';

/** Whether a portrait or frame may be worn: the tables say from which level on. */
function isUnlocked(role: Role, table: 'face' | 'faceframe', id: number): boolean {
  const row = rows(table).find((one) => one.ID === id);
  if (!row) return false;
  const level = row.unlockType === 2 ? vipRights(role).lv : role.record.level;
  return !row.unlockType || !row.unlockNum || row.unlockNum <= level;
}

function ownFrames(role: Role): Record<number, number> {
  const frames = rows('faceframe').filter(({ ID }) => isUnlocked(role, 'faceframe', ID));
  return Object.fromEntries(frames.map(({ ID }) => [ID, ID]));
}

function checkName(role: Role, name: string, invalid: string, used: string): void {
  if (isNameTooLong(name) || !isNameReadable(name)) throw new Refusal(invalid);
  const everybody = [...cast(role.world), ...role.world.roles.values()];
  if (everybody.some((other) => other.record.roleName === name)) throw new Refusal(used);
}

/** `role.note(frames, 0)` sends the role's frames to its client. */
const frames = { send: (role: Role) => role.push('Player', 'onUpdateFrameDB', ownFrames(role)) };

export default {
  load: {
    onSetRoleDB: (role) => role.record,
    onSetVipDB: (role) => vip.of(role),
    onRedPoint: waitingFor,
    onSetFrameDB: ownFrames,
  },

  shows(role) {
    const { roleID, roleName: name, level: lvl, face, frame, sex } = role.record;
    const { power, attr } = strength(role);
    const isWanderer = Number(role instanceof Wanderer);
    const { id: alliance_id = 0, name: alliance_name = '' } = guildOf(role) ?? {};
    const guild = { alliance_id, alliance_name };
    return {
      baseInfo: { roleID, name, lvl, face, frame, sex, power, mapMaxID: progress(role).last, isWanderer, ...guild },
      attr,
    };
  },

  levelUp: (role) => role.note(frames, 0),

  newDay(role) {
    role.set({ buyHpCounter: 0, buyCpCounter: 0 });
  },

  adverts: { 2: (role) => role.give([[STAMINA, setting('role_hp_buy_num')]]) },

  requests: {
    roleCreate(role, name: string, _camp: number, sex: number) {
      if (!role.record.isNewPlayer) throw new Refusal('role_create_dup');
      checkName(role, name, 'role_create_name_valid', 'role_create_name_used');
      const gender = sex === 0 ? 2 : 1;
      const face = rows('face').find((row) => row.gender === gender)?.ID ?? 1;
      role.set({ roleName: name, sex: sex === 0 ? 0 : 1, face, isNewPlayer: 0 });
      return {};
    },

    modifyRoleName(role, name: string) {
      if (name === role.record.roleName) throw new Refusal('player_role_modify_name_same');
      checkName(role, name, 'player_role_modify_name_invalid', 'player_role_modify_name_dup');
      const price = role.record.isModifiedName ? setting('nickname_modify_expend') : 0;
      role.pay([[DIAMOND, price]], 'player_role_modify_name_diamond');
      role.set({ roleName: name, isModifiedName: true });
      return {};
    },

    modifyRoleFace(role, face: number) {
      if (!isUnlocked(role, 'face', face)) throw new Refusal('insufficient_conditions');
      role.set({ face });
      return {};
    },

    modifyRoleFrame(role, frame: number) {
      if (!isUnlocked(role, 'faceframe', frame)) throw new Refusal('insufficient_conditions');
      role.set({ frame });
      return {};
    },

    queryRedPoint: tellWaiting,

    queryRoleDetailInfo(role, id: number) {
      const other = roleOf(role.world, id);
      if (!other) throw new Refusal('common_account_not_found');
      return introduce(role, other);
    },

    getArenaInfo: (role) => Object.assign({}, ...duels.map((tell) => tell(role))),

    tellPower(role, _power: number, attr: Record<string, number>) {
      claimStrength(role, attr);
    },

    buyHp(role) {
      const { hp, buyHpCounter } = role.record;
      if (buyHpCounter >= setting('role_hp_buy_time')) throw new Refusal('mall_buy_object_max');
      if (hp >= setting('role_hp_max_limit')) throw new Refusal('item_hp_max');
      role.pay([[setting('role_hp_buy_item'), setting('role_hp_buy_item_num')]], 'mall_buy_object_diamond');
      role.set({ buyHpCounter: buyHpCounter + 1 });
      return { dropData: role.give([[STAMINA, setting('role_hp_buy_num')]]) };
    },

    buyShopItem(role, id: number, count: number) {
      const offer = rows('shopitem').find((row) => row.itemId === id);
      if (!offer || count < 1) throw new Refusal('common_game_praram');
      role.pay([[offer.priceItem, offer.priceNum * count]], 'shop_currency');
      return { dropData: role.give([[id, offer.itemNum * count]]) };
    },

    buyCp(role, count: number) {
      cruisePoints.buy(role, count);
      return {};
    },

    callPayDiamond2Diamond(role, count: number) {
      if (count < 1) throw new Refusal('common_game_praram');
      role.pay([[PAID_DIAMOND, count]], 'shop_currency');
      return { dropData: role.give([[DIAMOND, count]]) };
    },

    callVipDailyReward(role, item: number) {
      const { reward1, rewardNum1 } = rowOf('privilegepack', { reward1: item }, 'common_game_praram');
      const { privilege } = vip.of(role);
      demand(isSparedAdverts(role), 'insufficient_conditions');
      demand(dayOf(privilege?.rewardTime ?? 0) < dayOf(role.world.now()), 'has_already_taken');
      vip.change(role, { privilege: { ...privilege, rewardTime: role.world.now() } });
      return { dropData: role.give([[reward1, rewardNum1]]) };
    },
  },
} satisfies ServerModule<'Player'>;
