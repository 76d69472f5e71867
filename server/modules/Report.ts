import type { ServerModule } from '#server/modules/module';

export default {
  requests: {
    /** For those who balance the game; nobody does here. */
    battleGatherFinished() {},
  },
} satisfies ServerModule<'Report'>;
