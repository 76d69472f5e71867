import { perRole } from '#server/base/role';
import type { ServerModule } from '#server/modules/module';

/** The step at which the tutorial goes on; -1 when it is over. */
const guide = perRole(() => ({ id: 0 }));

export default {
  load: { onSetGuide: guide },

  requests: {
    save(role, id: number) {
      guide(role).id = id;
      return {};
    },
  },
} satisfies ServerModule<'Guide'>;
