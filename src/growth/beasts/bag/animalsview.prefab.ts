import { part } from '#engine/prefab';
import { animalsview } from '#growth/beasts/bag/animalsview';
import { moonGate } from '#ui/growth/moongate';
import { tabView } from '#ui/views/tabview';

export default () => tabView('animalsview', part(animalsview), moonGate('role'));
