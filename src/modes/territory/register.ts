import { addTrial } from '#main/trials/trials';
import { territorymanager } from '#modes/territory/territorymanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const territory = territorymanager.instance;

addTrial(SYS_VIEW_ENUM.TERRITORY, { next: () => territory.nextHarvest });
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.TERRITORY, () => territory.isRedPoint());
