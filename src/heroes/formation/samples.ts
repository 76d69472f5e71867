import { petmanager } from '#heroes/hero/petmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

export default {
  'prefab/team/formationtip': () => {
    const slot = (place: number) => ({
      petID: place === 2 ? petmanager.instance.getOnePosPet()!.getID() : 0,
      ...{ equipSlot: place, holySlot: place, artifactSlot: place, formationSlot: place },
    });
    const formationDB = Object.fromEntries([1, 2, 3, 4, 5, 6].map((place) => [place, slot(place)]));
    tipsmanager.instance.showFormationTip({ sysID: SYS_VIEW_ENUM.TEAM, formationDB });
  },
} satisfies Samples;
