import { node, type Prefab, part } from '#engine/prefab';
import { type faqiicon, type IconOptions, instrumentIcon } from '#growth/instruments/faqiicon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A cell in a list of magic instruments. */
export class iconcell extends basecomponent {
  faqi_shown!: faqiicon;
}

export const iconCell =
  (size: readonly [number, number], icon: IconOptions): Prefab =>
  () =>
    node('iconcell', { size, with: part(iconcell) }, instrumentIcon('faqi_shown', icon));
