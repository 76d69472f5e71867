import { box } from '#battle/emitters/bulletnode';
import { fire_link } from '#battle/emitters/fire_link';
import { type FirePrefab, fire } from '#battle/emitters/fireprefab';
import type { linkprop } from '#battle/emitters/linkprop';

/** Lightning of a martial art, which hops `linkMax` times. */
export const storm = (linkMax: number, record: Partial<linkprop> = {}): FirePrefab =>
  fire(fire_link, {
    id: 1,
    fireCount: 1,
    node_bullet: box('leilian', 100, 10, 0.4),
    isCheckTriggerDis: true,
    triggerDis: 2000,
    interval: 300,
    linkMax,
    checkDis: 400,
    linkInterval: 50,
    ...record,
  });
