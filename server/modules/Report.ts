import type { ServerModule } from '#server/modules/module';

export default {
  requests: {
    /** Data for balancing the game; nobody uses it here. */
    battleGatherFinished() {},
  },
} satisfies ServerModule<'Report'>;
