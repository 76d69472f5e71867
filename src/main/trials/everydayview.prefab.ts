import { column } from '#engine/build';
import { label, node, part } from '#engine/prefab';
import { everydayview } from '#main/trials/everydayview';
import { type Mode, modeCard } from '#main/trials/modecard';
import { colour } from '#ui/blocks';
import { SYS_VIEW_ENUM as ID } from '#ui/systems/systems';

const WIDTH = 690;

const modes: Mode[] = [
  [ID.DAILY_COPY, 'figure/dungeon-gate@amber', 3],
  [ID.BOUNTY, 'figure/tied-scroll@gold', 5],
  [ID.CRUIS, 'figure/castle@sky', 3],
  [ID.WORLDBOSS, 'figure/daemon-skull@red', 6],
  [ID.TERRITORY, 'figure/farmer@green', 2],
];

/** The lock stands below the name, what the mode brings beside it. */
const about = () =>
  label('itemdes', '', { at: [-150, 16], anchor: [0, 0.5], size: [370, 34], fontSize: 21, color: colour.cream });

export default () =>
  node(
    'everydayview',
    { with: part(everydayview) },
    column('content', { spacingY: 16 }, ...modes.map((mode) => modeCard(mode, WIDTH, about()))),
  );
