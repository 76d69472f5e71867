import type { Bond } from '#heroes/bonds/bonds';
import { cell_jiban } from '#heroes/bonds/cell_jiban';
import bondCell from '#heroes/bonds/cell_jiban.prefab';
import { cell_jiban2 } from '#heroes/bonds/cell_jiban2';
import rollCell from '#heroes/bonds/cell_jiban2.prefab';
import { petmanager } from '#heroes/hero/petmanager';
import { board, type Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const bonds: Bond[] = [
  { name: '酒旗风暖', pet1: [10036], pet2: [10034], isThere: () => true, isActive: true, canBecomeActive: true },
  {
    name: '一诺千金',
    pet1: [10033, 10042],
    pet2: [10039, 10035],
    isThere: () => false,
    isActive: false,
    canBecomeActive: false,
  },
];
const first = () => petmanager.instance.getRoster()[0];

export default {
  'prefab/team/layer_destiny': () =>
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { idex: 1, pageIdx: 4 }),
  'prefab/team/cell_jiban': board(bondCell, cell_jiban, 1, [
    ...bonds.map((bond, i) => (cell: cell_jiban) => cell.setData(first(), i, bond)),
    (cell) => cell.setData(first(), 1),
    (cell) => cell.setData(first(), 3),
  ]),
  'prefab/team/cell_jiban2': board(
    rollCell,
    cell_jiban2,
    1,
    bonds.map((bond, i) => (cell) => cell.setData(first(), bond, i === 1)),
  ),
} satisfies Samples;
