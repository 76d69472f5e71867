import { commondefine } from '#data/commondefine';
import { row } from '#engine/build';
import { node, part, richtext } from '#engine/prefab';
import { awakeMark } from '#heroes/awakening/awakemark';
import { gradeNodes } from '#heroes/raising/gradenode';
import { layer_grade } from '#heroes/raising/layer_grade';
import { stepRows } from '#heroes/raising/steprows';
import { colour, largeGoldButton, paperText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { reachedTop } from '#ui/growth/reachedtop';

export default () =>
  node(
    'layer_grade',
    { with: part(layer_grade) },
    node('node_stage', {}, gradeNodes('node_points', commondefine.PET_GRADE_NEED_TIME - 1)),
    stepRows('node_step', { at: [0, -172] }),
    node(
      'node_next',
      {},
      row(
        '',
        { at: [0, -282], size: [0, 40], spacingX: 8 },
        paperText('', 203949, { fontSize: 24 }),
        richtext('text_lv', '', { fontSize: 24, bold: true, color: colour.brown }),
        row(
          'node_stars',
          { size: [0, 40], spacingX: 8, left: 16 },
          paperText('', 203632, { fontSize: 24 }),
          awakeMark('node_awake', { mark: 30 }),
        ),
      ),
      paperTitle('text_costs', 203948, { at: [0, -336] }),
      costList('costs_step', { at: [0, -410] }),
      paperText('text_ready', 204157, { at: [0, -478], fontSize: 24, bold: true, color: colour.green }),
      largeGoldButton('btn_grade', 107006, { at: [0, -560] }),
    ),
    reachedTop(204359),
  );
