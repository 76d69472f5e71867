import { activitymamanager } from '#activity/running/activitymamanager';
import { clientdb } from '#data/tables/clientdb';
import { handle } from '#net/link/csdefmanager';

const activities = activitymamanager.instance;

handle({
  ActivityConfig: {
    onSetActivityControlConfig({ data }) {
      activities.setQueryActivityConfigTimestamp();
      activities.setControlConfig(data);
    },
    onSetActivityCaseConfig: ({ data }) => activities.setCaseConfig(data),
    onActivityExtraConfig: ({ data }) => activities.setExtraConfig(data),
    onSetExtReward: ({ data }) => clientdb.instance.setExtReward(data),
    onSetActivityAnywayConfig: ({ data }) => clientdb.instance.setServerCfg(data),
  },
  ActivityDaily: {
    onSetDailyDB: ({ data }) => activities.setDailyDB(data),
    onUpdateDailyDB: ({ data }) => activities.setData(data),
  },
  ActivityMission: {
    onSetMissionDB: ({ data }) => activities.setDailyMissonData(data),
    onUpdateMissionDB: ({ data }) => activities.updateDailyMissonData(data),
  },
  ActivityAchieve: {
    onSetAchieveDB: ({ data }) => activities.setDailyAchieve(data),
    onUpdateAchieveDB: ({ data }) => activities.updateDailyAchieve(data),
  },
  ActivitySeven: {
    onSetSevenDB: ({ data }) => activities.setSeverActivity(data),
    onUpdateSevenDB: ({ data }) => activities.updateSeverActivity(data),
  },
  ActivityTurn: {
    onSetTurnDB: ({ data }) => activities.setTurnDB(data),
    onUpdateTurnDB: ({ data }) => activities.updateTurnDB(data),
  },
  ActivityFirstRecharge: {
    onSetFirstRechargeDB: ({ data }) => activities.setFirstGiftDB(data),
    onUpdateFirstRechargeDB: ({ data }) => activities.updateFirstGiftDB(data),
  },
});
