import { techniques } from '#server/growth/arts';
import type { ServerModule } from '#server/modules/module';

export default {
  load: { onLoad: techniques.of },
  outfit: (role) => techniques.train(role, Math.max(1, Math.floor((role.record.level - 40) / 2.5))),
  requests: { levelUp: (role, id: number) => techniques.levelUp(role, id) },
} satisfies ServerModule<'WuxueEffect2'>;
