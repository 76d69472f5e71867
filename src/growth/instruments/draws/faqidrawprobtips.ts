import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { grid } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { instantiate, node } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import type { faqidata } from '#growth/instruments/faqidata';
import { faqiicon, instrumentIcon } from '#growth/instruments/faqiicon';
import { faqimanager } from '#growth/instruments/faqimanager';
import type { Pool } from '#growth/instruments/pool';
import { colour, paperText } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqidrawprobtips': faqidrawprobtips;
  }
}

const instruments = faqimanager.instance;
const titles: Record<number, number> = { 8: 434004, 6: 434003, 5: 434002, 4: 434001, 3: 434000 };
/** `weight`: in millionths. */
const percent = (weight: number, digits: number) => `${(weight / 10_000).toFixed(digits)}%`;

/** The instruments of a pool and their chances. For the card pool the player can also look at other levels. */
export class faqidrawprobtips extends basetip {
  sv_groups!: ScrollView;
  txt_lv!: Label;
  node_lv!: Node;
  btn_left!: Button;
  btn_right!: Button;
  #level = 0;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_left, () => this.#browse(this.#level - 1));
    this.onPress(this.btn_right, () => this.#browse(this.#level + 1));
  }

  /** Without a pool: the card pool. */
  override receive({ pool }: { pool?: Pool }): void {
    this.node_lv.active = !pool;
    if (pool) this.#show(pool);
    else this.#browse(instruments.cardPoolLv);
  }

  #browse(level: number): void {
    const levels = clientdb.instance.getData('faqidraw')!;
    this.#level = level;
    this.txt_lv.text = `${level}${text(101238)}`;
    this.btn_left.active = !!levels[level - 1];
    this.btn_right.active = !!levels[level + 1];
    this.#show(levels[level]);
  }

  #show({ faqi, faqiWeight }: Pick<Pool, 'faqi' | 'faqiWeight'>): void {
    const { content } = this.sv_groups;
    content.destroyChildren();
    for (const quality of [8, 6, 5, 4, 3]) {
      const members = faqi
        .map((id, i) => ({ instrument: instruments.createFaqiData(id), weight: faqiWeight[i] }))
        .filter(({ instrument }) => instrument.quality === quality);
      if (!members.length) continue;
      const sum = members.reduce((all, { weight }) => all + weight, 0);
      content.add(
        paperText('txt_title', `${text(titles[quality])}　${percent(sum, 2)}`, {
          fontSize: 28,
          bold: true,
          color: colour.cinnabar,
        }),
      );
      content.add(grid('group', { size: [610, 0], count: 5, spacingX: 2, spacingY: 4 }, ...members.map(chance)));
    }
    content.getComponent(Layout)!.apply();
    this.sv_groups.scrollToTop();
  }
}

function chance({ instrument, weight }: { instrument: faqidata; weight: number }): Node {
  const made = instantiate(() =>
    node(
      'chance',
      { size: [120, 152] },
      instrumentIcon('icon', { at: [0, 26], width: 80 }),
      paperText('txt_prob', percent(weight, 4), { at: [0, -62], fontSize: 20 }),
    ),
  );
  const icon = made.find('icon')!.getComponent(faqiicon)!;
  icon.setSvrData(instrument);
  icon.enableIconClick(({ baseID }) => tipsmanager.instance.showEquptInfo(baseID, -1));
  return made;
}
