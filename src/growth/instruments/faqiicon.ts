import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import type { faqidata } from '#growth/instruments/faqidata';
import { relicMedal, type relicmedal } from '#growth/instruments/relicmedal';
import { showStars, starStrip } from '#growth/instruments/starstrip';
import { bar, darkOutline, tag, thinOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { uihelper } from '#ui/uihelper';

/** The names of the rarest instruments have their own colours, and a purple outline on dark ground. */
const RAREST = 8;
const letters = [0xb02f86, 0xffffff] as const;
const glory = { color: 0x56016b, width: 4 };

/** The name of an instrument in the colour of its quality. */
export function showName(name: Label, { name: text, quality }: faqidata, onNight = true): void {
  const isRarest = quality === RAREST;
  const ground = onNight ? 1 : 0;
  name.text = text;
  name.color = isRarest ? letters[ground] : uihelper.instance.getLabelColorByQuality(quality, ground);
  name.outline = onNight ? (isRarest ? glory : darkOutline) : undefined;
}

/** A magic instrument with its stars and its name. Screens can add its progress, and a mark if it is in use. */
export class faqiicon extends basecomponent {
  relic_shown!: relicmedal;
  node_stars!: Node;
  txt_name!: Label;
  img_state!: Sprite;
  node_percent!: Node;
  bar_percent!: ProgressBar;
  txt_percent!: Label;
  img_rise!: Sprite;
  /** It stands in a plan: its name is above the picture, in colours for dark ground. */
  isPlaced = false;
  #data: faqidata | undefined;
  #selection: lateeffect | undefined;

  override onLoad(): void {
    super.onLoad();
    const { node: arrow } = this.img_rise;
    const { y } = arrow;
    tween(arrow)
      .to(0.5, { y: y - 5 })
      .to(0.5, { y })
      .forever()
      .start();
  }

  setSvrData(instrument: faqidata): void {
    this.#data = instrument;
    this.relic_shown.show(instrument);
    showStars(this.node_stars, instrument.star);
    showName(this.txt_name, instrument, this.isPlaced);
  }

  enableIconClick(callback: (instrument: faqidata) => void): void {
    this.onPress(this.node, () => callback(this.#data!));
  }

  /** How far it is towards its next star. */
  showPercent(): void {
    const { prog, nextStarRow, canStarUp } = this.#data!;
    const need = nextStarRow?.costNum ?? 0;
    this.node_percent.active = true;
    this.txt_percent.text = need ? `${prog}/${need}` : 'MAX';
    this.bar_percent.progress = need ? Math.min(1, prog / need) : 1;
    replaceSpriteFrame(this.bar_percent.node.find('bar'), canStarUp ? 'ui/bar/gold' : 'ui/bar/jade');
    this.img_rise.active = canStarUp;
  }

  /** Marks the instrument as in use. */
  isShowState(shown: boolean): void {
    this.img_state.active = shown;
  }

  setSelect(on: boolean): void {
    if (on) this.#selection ??= new lateeffect(this.relic_shown.node, 'ui_select');
    this.#selection?.show(on);
  }

  /** For instruments that the player doesn't have. */
  gray(): void {
    this.relic_shown.grey = true;
  }
  ungray(): void {
    this.relic_shown.grey = false;
  }
}

fieldTypes.faqi = faqiicon;

export interface IconOptions extends Place {
  /** Width of the picture, which is in the middle of the node. */
  width?: number;
  isPlaced?: boolean;
}

/** A node named `faqi_...` fills the field of the same name. */
export const instrumentIcon = (name: string, options: IconOptions = {}): Node => {
  const { width = 106, isPlaced = false, ...place } = options;
  const foot = -0.45 * width;
  return node(
    name,
    { size: [width, width], ...place, with: [part(Button), part(faqiicon, { isPlaced })] },
    relicMedal('relic_shown', width),
    starStrip('node_stars', 0.21 * width, { at: [0, foot] }),
    label('txt_name', '', {
      at: [0, isPlaced ? 0.5 * width + 13 : foot - 25],
      size: [1.5 * width, 28],
      fontSize: width > 100 ? 22 : 20,
      bold: true,
    }),
    tag('img_state', 2, '佩戴中', { at: [0.4 * width, 0.42 * width], size: [72, 28], active: false, fontSize: 20 }),
    node(
      'node_percent',
      { at: [0, foot - 51], active: false },
      bar('bar_percent', 'jade', { width: 132 }),
      label('txt_percent', '', { fontSize: 20, bold: true, outline: thinOutline }),
      sprite('img_rise', 'ui/mark/rise', { at: [76, 3], size: [34, 34] }),
    ),
  );
};
