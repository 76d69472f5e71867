import { activity603 } from '#activity/share/activity603';
import { sharePage } from '#activity/share/sharepage';
import { part } from '#engine/prefab';

export default () => sharePage('activity603', part(activity603), 'icon/skill/smartphone@jade', 400347, 400356);
