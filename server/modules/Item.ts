import type { ServerModule } from '#server/module';

export default {
  load: { onSetItemDB: (role) => Object.fromEntries(role.items) },
} satisfies ServerModule;
