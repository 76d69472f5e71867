import { part } from '#engine/prefab';
import { drawFeast } from '#shop/draws/drawresults';
import { s_drawten } from '#shop/draws/s_drawten';

export default () => drawFeast('s_drawten', part(s_drawten));
