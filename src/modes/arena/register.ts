import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { features } from '#main/features';
import { addTrial } from '#main/trials/trials';
import { arena } from '#modes/arena/arena';
import { arenamanager } from '#modes/arena/arenamanager';
import { addFormationMode } from '#modes/formation/formationmode';
import { Server } from '#net/link/csdefmanager';
import { standing } from '#shop/goods/standing';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const manager = arenamanager.instance;

addFormationMode(arena);
addTrial(SYS_VIEW_ENUM.ARENA, {
  state: () => (manager.getRank().rank ? text(121061, manager.getRank().rank) : ''),
  tries: manager.tries,
  asks: [() => Server.Arena.getArenaData(), NET_EVT.ARENA_GET_ARENA_DATA],
});
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ARENA_BASE, () => manager.isRedPoint());
features.waiting.push(({ arenaFreeTimes }) => manager.setFreeBattle(arenaFreeTimes));
standing.arenaRank = () => manager.place;
