import { activity600 } from '#activity/share/activity600';
import { sharePage } from '#activity/share/sharepage';
import { part } from '#engine/prefab';

export default () => sharePage('activity600', part(activity600), 'icon/skill/share@sky', 400340, 400341);
