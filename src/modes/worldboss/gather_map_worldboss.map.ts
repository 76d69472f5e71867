import { mapOn } from '#battle/map/mapdata';

/** A burnt plain before his mountain. */
export default () => mapOn('ember', { mapRow: 4, mapCol: 4, horizon: 'land/4/near' });
