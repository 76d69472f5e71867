import { sparring } from '#modes/duels/sparring';
import { addFormationMode } from '#modes/formation/formationmode';

addFormationMode(sparring);
