import { addFormationMode } from '#modes/formation/formationmode';
import { onlineBattle } from '#modes/onlinebattle/onlinebattle';

addFormationMode(onlineBattle);
