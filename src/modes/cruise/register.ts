import { addBattleMode } from '#battle/entry/battlemode';
import { gathermanager } from '#battle/entry/gathermanager';
import { ask } from '#data/ask';
import { setting } from '#data/tables/setting';
import { playerdata } from '#main/player/playerdata';
import { addTrial } from '#main/trials/trials';
import { CRUISE } from '#modes/cruise/battletype';
import { cruisemanager } from '#modes/cruise/cruisemanager';
import { Server } from '#net/link/csdefmanager';
import { insist } from '#net/link/insist';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const journey = cruisemanager.instance;

addBattleMode({
  type: CRUISE,
  name: '城池巡视',
  map: () => journey.getMapCfgData(),
  opening: ({ ID = 0 }) => [journey.chapterAt(ID)!.name, '城池巡视'],
  ownPlan: 'xunyouIndex',
  draw: {
    times: () => setting('cruise_skill_time'),
    again: {
      cost: () => ({ itemId: setting('cruise_skill_item'), need: setting('cruise_skill_item_num') }),
      send: () => Server.Cruise.randSkill(),
    },
  },
  rules: { isArmed: false, isFenced: false, drops: 'none' },
  revive: () => Server.Cruise.callRevive(),
  settle({ isWon }) {
    // A defeat changes nothing.
    if (isWon) insist('Cruise', 'challenge', 0, {}, {});
    else gathermanager.instance.settled([]);
  },
  title: ({ ID = 0 }) => `${journey.chapterAt(ID)?.name}之主`,
  home: SYS_VIEW_ENUM.CRUIS,
});
addTrial(SYS_VIEW_ENUM.CRUIS, {
  state: () => journey.chapter?.name ?? '',
  tries: journey.points,
  next: () => ask.serverTime() + playerdata.instance.getCPCurTimes(),
});
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.CRUIS, () => journey.isRedPoint());
