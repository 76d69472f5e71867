import { configuration } from '#server/activitykinds/configuration';
import { sentTables } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

export default {
  load: { ...configuration.load, onSetActivityAnywayConfig: sentTables },
} satisfies ServerModule<'ActivityConfig'>;
