import { canAwaken } from '#heroes/awakening/awakening';
import { petmanager } from '#heroes/hero/petmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.PET_LIST, () => petmanager.instance.getRoster().some(canAwaken));
