import { activity600 } from '#activity/share/activity600';
import { pictures } from '#activity/share/pictures';
import { sharePage } from '#activity/share/sharepage';
import { part } from '#engine/prefab';

export default () => sharePage('activity600', part(activity600), pictures.letter, 400340, 400341);
