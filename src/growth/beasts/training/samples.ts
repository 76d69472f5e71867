import { animalmanager } from '#growth/beasts/animalmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** The training view of the best beast that is activated, or isn't. */
const page = (isActive: boolean, pageIdx: number) => () => {
  const beasts = animalmanager.instance;
  beasts.selAnimal = beasts.animalList.find((beast) => beast.isActive === isActive)!;
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ANIMAL_TRAIN_VIEW, { pageIdx });
};

export default {
  'prefab/animals/contentlvup': page(true, 0),
  'prefab/animals/contentsoul': page(true, 1),
  'prefab/animals/contentupstar': page(true, 2),
  'prefab/animals/contentactive': page(false, 0),
} satisfies Samples;
