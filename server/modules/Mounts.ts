import { Ride } from '#server/growth/rides';
import type { ServerModule } from '#server/modules/module';

const mounts = new Ride(
  (role, record) => role.push('Mounts', 'onUpdateMountsDB', record),
  { levels: 'mountslv', points: 'mountsheart' },
  'mounts_lv_limit',
  { level: 130006, points: 130008 },
);

export default {
  load: { onSetMountsDB: mounts.of },
  outfit: (role) => mounts.train(role, 2 * (role.record.level - 20), role.record.level - 38),
  requests: {
    upgrade: (role) => mounts.upgrade(role),
    insight: (role, point: number) => mounts.insight(role, point),
  },
} satisfies ServerModule<'Mounts'>;
