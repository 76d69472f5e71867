import { features } from '#main/features';
import { arena } from '#modes/arena/arena';
import { arenamanager } from '#modes/arena/arenamanager';
import { addFormationMode } from '#modes/formation/formationmode';
import { standing } from '#shop/goods/standing';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const manager = arenamanager.instance;

addFormationMode(arena);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ARENA_BASE, () => manager.isRedPoint());
features.waiting.push(({ arenaFreeTimes }) => manager.setFreeBattle(arenaFreeTimes));
standing.arenaRank = () => manager.getRank().rank || Number.POSITIVE_INFINITY;
