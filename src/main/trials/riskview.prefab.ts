import { grid, scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { type Mode, modeCard } from '#main/trials/modecard';
import { riskview } from '#main/trials/riskview';
import { colour } from '#ui/blocks';
import { SYS_VIEW_ENUM as ID } from '#ui/systems/systems';

const modes: Mode[] = [
  [ID.GOLD_BOSS, 'figure/mimic-chest@gold', 5],
  [ID.WORLDBOSS, 'figure/daemon-skull@red', 6],
  [ID.THREESOME, 'figure/three-friends@jade', 2],
  [ID.CRUIS, 'figure/castle@sky', 3],
  [ID.TOWER_MAIN, 'figure/watchtower@cream', 4],
  [ID.ARENA, 'figure/crossed-swords@gold', 6],
  [ID.DAILY_COPY, 'figure/dungeon-gate@amber', 3],
  [ID.BOUNTY, 'figure/tied-scroll@gold', 3],
  [ID.TERRITORY, 'figure/farmer@green', 2],
  [ID.GUILD_APPLY, 'figure/knight-banner@jade', 5],
  [ID.EXPEDITION, 'figure/sword-brandish@steel', 5],
  [ID.TRIAL_ROAD, 'figure/mountain-road@green', 2],
  [ID.ARTIFACT_COPY, 'figure/cave-entrance@purple', 4],
  [ID.ZHENFA_COPY, 'figure/cavalry@rose', 5],
  [ID.LIMIT_BATTLE, 'figure/hourglass@blue', 3],
  [ID.MINIGAME_PATA_MAIN, 'figure/pagoda@jade', 2],
  [24300, 'figure/temple-gate@cream', 1, '仙府秘境'],
  [24600, 'figure/laurel-crown@cream', 1, '诸天论剑'],
];

export default () =>
  node(
    'riskview',
    { with: part(riskview) },
    sprite('img_bg', 'effect/glow', { at: [0, 7], size: [900, 1200], color: colour.teal, opacity: 120 }),
    scroll(
      'lv_modes',
      { size: [690, 1040], with: part(Widget, { to: 'screen', top: 78, bottom: 132 }) },
      grid(
        'content',
        { size: [690, 0], count: 2, spacingX: 14, spacingY: 11, top: 12, bottom: 12 },
        ...modes.map((mode) => modeCard(mode)),
      ),
    ),
  );
