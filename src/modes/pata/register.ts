import { addTrial } from '#main/trials/trials';
import { minigamemanager } from '#modes/pata/minigamemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const progress = minigamemanager.instance;

addTrial(SYS_VIEW_ENUM.MINIGAME_PATA_MAIN, {
  state: () => `${progress.getPataCurMap()}-${progress.getPataCurScene()}`,
});
