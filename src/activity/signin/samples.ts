import { inHub } from '#activity/hub/sampling';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/activity/activityview': inHub(2),
  'prefab/activity/activity2': inHub(2),
} satisfies Samples;
