import { inHub } from '#activity/hub/sampling';
import type { Samples } from '#ui/sampling';

export default { 'prefab/activity/activity16': inHub(16) } satisfies Samples;
