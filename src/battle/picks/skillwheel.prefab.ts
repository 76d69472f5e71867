import '#battle/art/kit';
import { skillMedal } from '#battle/picks/skillmedal';
import { skillwheel } from '#battle/picks/skillwheel';
import { node, part, sprite } from '#engine/prefab';
import { colour, heading } from '#ui/blocks';

const CELLS = 16;
const RADIUS = 284;

/** Clockwise from the top. */
const cell = (i: number) => {
  const angle = Math.PI / 2 - (2 * Math.PI * i) / CELLS;
  const made = skillMedal(`cell_${i + 1}`, 88, { at: [RADIUS * Math.cos(angle), RADIUS * Math.sin(angle)] });
  const light = sprite('', 'effect/ring', { size: [124, 124], color: colour.straw });
  made.insert(sprite('selected', 'effect/glow', { size: [190, 190], color: colour.gold, active: false }, light), 0);
  return made;
};

export default () =>
  node(
    'skillwheel',
    { with: part(skillwheel) },
    sprite('', 'effect/glow', { size: [900, 900], color: colour.jade, opacity: 110 }),
    heading('', '天书现世', { at: [0, 420], fontSize: 46, color: colour.straw }),
    sprite('', 'effect/rays', { size: [480, 480], color: 0xffd76a, opacity: 170 }),
    sprite('', 'drop/fightitem_tianshu', { size: [170, 170] }),
    node('node_cells', {}, ...Array.from({ length: CELLS }, (_, i) => cell(i))),
  );
