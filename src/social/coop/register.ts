import { companions } from '#battle/team/companions';
import { teammanager } from '#social/coop/teammanager';

companions.team = teammanager.instance;
