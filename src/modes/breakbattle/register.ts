import { breakBattle } from '#modes/breakbattle/breakbattle';
import { addFormationMode } from '#modes/formation/formationmode';

addFormationMode(breakBattle);
