import { Ride } from '#server/growth/rides';
import type { ServerModule } from '#server/modules/module';

const wings = new Ride(
  (role, record) => role.push('Wing', 'onUpdateWingDB', record),
  { levels: 'winglv', points: 'wingfly' },
  'wing_lv_limit',
  { level: 130009, points: 130011 },
);

export default {
  load: { onSetWingDB: wings.of },
  outfit: (role) => wings.train(role, 2 * (role.record.level - 35), role.record.level - 58),
  requests: {
    upgrade: (role) => wings.upgrade(role),
    insight: (role, point: number) => wings.insight(role, point),
  },
} satisfies ServerModule<'Wing'>;
