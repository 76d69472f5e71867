import { addBattleMode } from '#battle/modes/battlemode';
import { practice } from '#battle/pilot/practice';

addBattleMode(practice);
