import { activity603 } from '#activity/share/activity603';
import { pictures } from '#activity/share/pictures';
import { sharePage } from '#activity/share/sharepage';
import { part } from '#engine/prefab';

export default () => sharePage('activity603', part(activity603), pictures.phone, 400347, 400356);
