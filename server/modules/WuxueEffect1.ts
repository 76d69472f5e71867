import { methods } from '#server/growth/arts';
import type { ServerModule } from '#server/modules/module';

export default {
  load: { onLoad: methods.of },
  outfit: (role) => methods.train(role, Math.floor(role.record.level * 0.45)),
  requests: { levelUp: (role, id: number) => methods.levelUp(role, id) },
} satisfies ServerModule<'WuxueEffect1'>;
