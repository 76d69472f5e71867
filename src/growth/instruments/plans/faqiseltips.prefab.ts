import { column } from '#engine/build';
import { part } from '#engine/prefab';
import { faqiseltips } from '#growth/instruments/plans/faqiseltips';
import { planCell } from '#growth/instruments/plans/plancell';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqiseltips',
    part(faqiseltips),
    { size: 'large', height: 1108, title: 433031 },
    column('node_plans', { at: [0, -12], spacingY: 4 }, ...[1, 2, 3, 4].map(planCell)),
  );
