import { addBattleMode } from '#battle/entry/battlemode';
import { addTrial } from '#main/trials/trials';
import { goldBeast } from '#modes/goldboss/goldbeast';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const beast = goldbossmanager.instance;

addBattleMode(goldBeast);
addTrial(SYS_VIEW_ENUM.GOLD_BOSS, {
  state: () => (beast.historyRecode ? `最高${beast.historyRecode}波` : ''),
  tries: beast.tries,
});
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.GOLD_BOSS, () => beast.tries.left() > 0);
