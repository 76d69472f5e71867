import { activity602 } from '#activity/share/activity602';
import { pictures } from '#activity/share/pictures';
import { sharePage } from '#activity/share/sharepage';
import { part } from '#engine/prefab';

export default () => sharePage('activity602', part(activity602), pictures.favourite, 400347, 400350);
