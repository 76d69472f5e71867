/*
 * Builds a preview of map rewards as two titled strips, one for the stage and one for the team.
 */
import { maprewardpreviewtip } from '#battle/mainline/maprewardpreviewtip';
import { node, part } from '#engine/prefab';
import { paperText, sheet } from '#ui/blocks';
import { goodsStrip } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

/**
 * The sheet reaches 88 above the centre, so the title at 112 stands just over it. Each list needs
 * its own name to be found separately.
 */
const strip = (name: string, title: number, list: string, y: number) =>
  node(
    name,
    { at: [0, y] },
    paperText('', title, { at: [0, 112], family: 'title', fontSize: 30 }),
    sheet('', [588, 176]),
    goodsStrip(list, { size: [560, 144] }),
  );

export default () =>
  popup(
    'maprewardpreviewtip',
    part(maprewardpreviewtip),
    { size: 'large', height: 590, title: 423002 },
    strip('node_stage', 423003, 'lv_item', 82),
    strip('node_team', 423004, 'lv_item1', -164),
  );
