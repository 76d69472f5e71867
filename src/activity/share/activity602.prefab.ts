import { activity602 } from '#activity/share/activity602';
import { sharePage } from '#activity/share/sharepage';
import { part } from '#engine/prefab';

export default () => sharePage('activity602', part(activity602), 'icon/skill/bookmarklet@red', 400347, 400350);
