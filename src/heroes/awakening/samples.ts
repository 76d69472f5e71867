import { clientdb } from '#data/tables/clientdb';
import { cell_juexing } from '#heroes/awakening/cell_juexing';
import awakening from '#heroes/awakening/cell_juexing.prefab';
import { petmanager } from '#heroes/hero/petmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { board, type Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const first = () => petmanager.instance.getRoster()[0];

/** One that is made, one that teaches a skill, and one that is still ahead. */
const steps = [1, 3, 8].map((awake) => (cell: cell_juexing) => {
  cell.setData(first(), clientdb.instance.getStarLv(first().getBase().ID, awake)!);
});

export default {
  'prefab/team/layer_geniusawake': () =>
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { idex: 1, pageIdx: 3 }),
  'prefab/tips/awakesuccesstip': () => tipsmanager.instance.showAwakeSuccessTip(petmanager.instance.getRoster()[1]),
  'prefab/team/cell_juexing': board(awakening, cell_juexing, 1, steps),
  'prefab/team/selectawakeItem': () => tipsmanager.instance.showAwakeItemPreview(49944, first(), 8, {}, 1, () => {}),
} satisfies Samples;
