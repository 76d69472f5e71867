import { addFormationMode } from '#modes/formation/formationmode';
import { guildBoss } from '#social/guildboss/guildboss';

addFormationMode(guildBoss);
