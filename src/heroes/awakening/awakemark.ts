import { commondefine } from '#data/commondefine';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { type Place, sprite } from '#engine/prefab';
import { uihelper } from '#ui/uihelper';

/** Most stars within one quality. */
export const STARS: number = commondefine.PET_UP_QUALITY_AWAKE - 1;

/** Shows a hero's awakening: up to five stars in the colour of his quality, or a disc if the quality has just risen. */
export const awakeMark = (name: string, place: Place & { mark?: number } = {}): Node => {
  const { mark = 32, ...rest } = place;
  const stars = Array.from({ length: STARS }, (_, i) =>
    sprite(`img_star_${i + 1}`, 'ui/star/5', { size: [mark, mark] }),
  );
  return row(name, { size: [0, mark], ...rest }, sprite('img_icon', 'ui/disc/5', { size: [mark, mark] }), ...stars);
};

export function showAwake(mark: Node, baseQuality: number, awake: number, isGrey = false): void {
  const ui = uihelper.instance;
  const [disc, ...stars] = mark.parts(Sprite);
  disc.picture = ui.getBigFragmentResByQuality(baseQuality, awake);
  disc.grey = isGrey;
  disc.active = awake % commondefine.PET_UP_QUALITY_AWAKE === 0;
  stars.forEach((star, i) => {
    star.active = i < awake % commondefine.PET_UP_QUALITY_AWAKE;
    star.picture = ui.getPetIconStarRes(baseQuality, awake);
    star.grey = isGrey;
  });
}
