import type { ServerModule } from '#server/base/module';
import { methods } from '#server/growth/arts';

export default {
  load: { onLoad: methods.of },
  outfit: (role) => methods.train(role, Math.floor(role.record.level * 0.45)),
  requests: { levelUp: (role, id: number) => methods.levelUp(role, id) },
} satisfies ServerModule<'WuxueEffect1'>;
