import { features } from '#main/features';
import { battlemanager } from '#modes/formation/battlemanager';

features.inBattle = () => battlemanager.instance.getBattleType() !== undefined;
