import { idlemap } from '#battle/onhook/idlemap';
import { teammanager } from '#social/coop/teammanager';

idlemap.team = teammanager.instance;
