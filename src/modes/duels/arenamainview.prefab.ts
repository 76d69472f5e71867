import { SEX_TYPE } from '#data/commondefine';
import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { arenamainview } from '#modes/duels/arenamainview';
import { type DuelCard, duelCard } from '#modes/duels/duelcard';
import { pictures } from '#modes/duels/pictures';
import { SYS_VIEW_ENUM as ID } from '#ui/systems/systems';
import { topBar } from '#ui/views/topbar';

const { BOY, GIRL } = SEX_TYPE;

/** Who fights in each place. */
// biome-ignore format: a card a line
const cards: DuelCard[] = [
  { system: ID.ARENA_BASE, title: 401023, picture: pictures.arena, duellists: [[BOY, 1, 192_003, 96], [GIRL, 1, 192_005, 246]] },
  { system: ID.ARENA_BREAK, title: 401024, picture: pictures.break, duellists: [[GIRL, 1, 192_004, 96], [BOY, 1, 192_006, 238]] },
  { system: ID.ARENA_ONLINE, title: 401025, picture: pictures.online, duellists: [[BOY, 1, 192_002, 62], [GIRL, 1, 192_003, 156], [BOY, 1, 192_005, 250]] },
];

export default () =>
  node(
    'arenamainview',
    { with: part(arenamainview) },
    sprite('', 'ui/scene/splash', { with: part(Backdrop) }),
    node('node_cards', {}, ...cards.map(duelCard)),
    topBar('top_bar'),
  );
