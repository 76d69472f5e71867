import type { ServerModule } from '#server/base/module';

export default {
  requests: {
    /** For those who balance the game; nobody does here. */
    battleGatherFinished() {},
  },
} satisfies ServerModule<'Report'>;
