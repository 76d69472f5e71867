import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { fieldTypes, node, type Place, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import type { faqidata } from '#growth/instruments/faqidata';
import { showName } from '#growth/instruments/faqiicon';
import { relicMedal, type relicmedal } from '#growth/instruments/relicmedal';
import { showStars, starStrip } from '#growth/instruments/starstrip';
import { effectsOf } from '#heroes/power/attributes';
import { bar, colour, nightText, paperText, sheet, thinOutline } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import { basecomponent } from '#ui/nodes/basecomponent';
import { fillBar } from '#ui/nodes/fillbar';

/** Writes lines like "攻击 +30", as many as there is room for. */
export function showAttributes(lines: Node, row: object | null | undefined, types?: string, values?: string): void {
  const db = clientdb.instance;
  const effects = Object.entries(effectsOf(row, types, values)).filter(([, value]) => value);
  lines.children.forEach((line, i) => {
    line.active = i < effects.length;
    if (!line.active) return;
    const [id, value] = effects[i];
    line.find('attr_title')!.getComponent(Label)!.text = db.getEffectTypeStr(Number(id));
    line.find('attr_value')!.getComponent(Label)!.text = `+${db.getAttrChangeStr(Number(id), value)}`;
  });
}

/** A line for `showAttributes`, its middle at its place. */
export const attributeLine = (place: Place, width = 270): Node =>
  sprite(
    '',
    'ui/row/light',
    { size: [width, 46], ...place },
    paperText('attr_title', '', { at: [14 - width / 2, 0], anchor: [0, 0.5], fontSize: 24 }),
    paperText('attr_value', '', {
      at: [width / 2 - 14, 0],
      anchor: [1, 0.5],
      size: [0.55 * width, 32],
      fontSize: 26,
      bold: true,
      color: colour.green,
    }),
  );

/** A magic instrument with its progress, its attributes, and the skill that it brings into battle. */
export class relicsheet extends basecomponent {
  relic_shown!: relicmedal;
  node_stars!: Node;
  node_attr!: Node;
  node_percent!: Node;
  bar_percent!: ProgressBar;
  txt_name!: Label;
  txt_percent!: Label;
  txt_skill!: Label;
  #shown: faqidata | undefined;
  #star = 0;

  show(instrument: faqidata): void {
    const { star, prog, nextStarRow, firstRow } = instrument;
    // Before the activation it shows the values that the instrument will have.
    const row = instrument.starRow ?? firstRow;
    this.relic_shown.show(instrument);
    showName(this.txt_name, instrument);
    showStars(this.node_stars, star);
    showAttributes(this.node_attr, row);
    this.txt_skill.text = row?.skillInstruction ?? '';
    const need = nextStarRow?.costNum ?? 0;
    this.txt_percent.text = need ? `${prog}/${need}` : 'MAX';
    fillBar(this.bar_percent, need ? Math.min(1, prog / need) : 1);
    if (this.#shown === instrument && star > this.#star) burst(this.relic_shown.node, 320);
    this.#shown = instrument;
    this.#star = star;
  }
}

fieldTypes.sheet = relicsheet;

/** 600 by 450; a node named `sheet_...` fills the field of the same name. */
export const relicSheet = (name: string, place: Place = {}): Node =>
  node(
    name,
    { ...place, with: part(relicsheet) },
    sprite('', 'ui/panel/dark', { at: [0, 105], size: [600, 240] }),
    relicMedal('relic_shown', 150, { at: [-186, 116] }),
    starStrip('node_stars', 32, { at: [-186, 24] }),
    nightText('txt_name', '', { at: [114, 186], size: [340, 46], fontSize: 36, bold: true }),
    node(
      'node_percent',
      { at: [114, 138] },
      bar('bar_percent', 'gold', { width: 270, height: 28 }),
      nightText('txt_percent', '', { fontSize: 20, bold: true, outline: thinOutline }),
    ),
    node('node_attr', { at: [114, 66] }, attributeLine({ at: [0, 24] }), attributeLine({ at: [0, -28] })),
    sheet(
      '',
      [600, 170],
      { at: [0, -112] },
      paperText('', 433004, { at: [0, 56], fontSize: 24, bold: true, color: colour.cinnabar }),
      paperText('txt_skill', '', {
        at: [0, 34],
        anchor: [0.5, 1],
        size: [560, 0],
        overflow: 'wrap',
        align: 'left',
        fontSize: 24,
        lineHeight: 34,
      }),
    ),
  );
