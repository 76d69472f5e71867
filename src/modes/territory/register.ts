import { features } from '#main/features';
import { addTrial } from '#main/trials/trials';
import { territorymanager } from '#modes/territory/territorymanager';
import { Server } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const territory = territorymanager.instance;

// Asked for at once, so that the red point shows from the beginning.
features.entered.push(() => {
  if (!territory.isTold && systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.TERRITORY)) Server.Territory.query();
});
addTrial(SYS_VIEW_ENUM.TERRITORY, { next: () => territory.nextHarvest });
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.TERRITORY, () => territory.isRedPoint());
