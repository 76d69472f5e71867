import { clientdb } from '#data/tables/clientdb';
import { petmanager } from '#heroes/hero/petmanager';
import type { Bond } from '#heroes/raising/bonds';
import { cell_jiban } from '#heroes/raising/cell_jiban';
import bondCell from '#heroes/raising/cell_jiban.prefab';
import { cell_jiban2 } from '#heroes/raising/cell_jiban2';
import rollCell from '#heroes/raising/cell_jiban2.prefab';
import { cell_juexing } from '#heroes/raising/cell_juexing';
import awakening from '#heroes/raising/cell_juexing.prefab';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { board, type Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const page = (pageIdx: number) => () =>
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { idex: 1, pageIdx });

/** Awakenings that are made, that teaches a skill, and that is still ahead. */
const steps = [1, 3, 8].map((awake) => (cell: cell_juexing) => {
  const hero = first();
  cell.setData(hero, clientdb.instance.getStarLv(hero.getBase().ID, awake)!);
});

const bonds: Bond[] = [
  { name: '酒旗风暖', pet1: [10036], pet2: [10034], isActive: true, canBecomeActive: true },
  { name: '一诺千金', pet1: [10033, 10042], pet2: [10039, 10035], isActive: false, canBecomeActive: false },
];
const first = () => petmanager.instance.getRoster()[0];

export default {
  'prefab/team/layer_upgrade': page(1),
  'prefab/team/layer_grade': page(2),
  'prefab/team/layer_geniusawake': page(3),
  'prefab/team/layer_destiny': page(4),
  'prefab/tips/awakesuccesstip': () => tipsmanager.instance.showAwakeSuccessTip(petmanager.instance.getRoster()[1]),
  'prefab/tips/gradesuccesstip': () => tipsmanager.instance.showGradeSuccessTip(petmanager.instance.getRoster()[0]),
  'prefab/team/cell_juexing': board(awakening, cell_juexing, 1, steps),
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
