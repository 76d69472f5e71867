import { arsenal } from '#battle/picks/arsenal';
import { animalmanager } from '#growth/beasts/animalmanager';
import { feeding, isCanActive } from '#growth/beasts/nextstep';
import { isCanTrain, training } from '#growth/beasts/waiting';
import { addGrowth } from '#heroes/power/growths';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { features } from '#main/features';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const beasts = animalmanager.instance;
const systems = systemmanager.instance;
const ID = SYS_VIEW_ENUM;

arsenal.beasts = beasts;
features.beasts = () => [1, 2].map((pos) => beasts.getPosAnimal(pos)?.getBase().code2 ?? '');
petcalculatemanager.instance.addSource(() => beasts.getAttr());
addGrowth(84, () => feeding(beasts.animalList));

for (const [page, canGrow] of training) {
  systems.addRedPoint(page, () => !!beasts.selAnimal && canGrow(beasts.selAnimal));
}
systems.addRedPoint(ID.ANIMAL_ACTIVE_CONTENT, () => beasts.animalList.some(isCanActive));
systems.addRedPoint(ID.ANIMAL_CATCH_CONTENT, () => beasts.isCanCatch());
systems.addRedPoint(
  ID.ANIMAL_BAG_CONTENT,
  () =>
    [1, 2].some((pos) => beasts.isCanEquioAnimal(pos)) ||
    beasts.animalList.some((beast) => isCanActive(beast) || isCanTrain(beast)),
);
systems.addRedPoint(ID.ANIMAL_MAIN_VIEW, () =>
  [ID.ANIMAL_CATCH_CONTENT, ID.ANIMAL_BAG_CONTENT].some((page) => systems.isRedPoint(page)),
);
