import { clientdb } from '#data/tables/clientdb';
import { instantiate, type Prefab } from '#engine/prefab';
import { guideentityfinger } from '#main/guide/guideentityfinger';
import finger from '#main/guide/guideentityfinger.prefab';
import { guideentitytalk } from '#main/guide/guideentitytalk';
import talk from '#main/guide/guideentitytalk.prefab';
import type { GuideStep } from '#main/guide/guidemanager';
import { layOut, type Samples } from '#ui/sampling';

/** A step of the main guide. */
const show = (prefab: Prefab, ID: number, fill: (step: GuideStep, view: ReturnType<Prefab>) => void) => () => {
  const view = instantiate(prefab);
  layOut(view);
  fill(clientdb.instance.find('guide', { ID })!, view);
};

export default {
  'prefab/guide/guideentityfinger': show(finger, 10022, (step, view) =>
    view.getComponent(guideentityfinger)!.setData(step, { x: 8, y: -404, width: 300, height: 132 }),
  ),
  'prefab/guide/guideentitytalk': show(talk, 10004, (step, view) => view.getComponent(guideentitytalk)!.setData(step)),
} satisfies Samples;
