import { addBattleMode } from '#battle/entry/battlemode';
import { practice } from '#battle/pilot/practice';

addBattleMode(practice);
