import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { isCardPool } from '#growth/instruments/draws/draw';
import { featured, featuredPlace } from '#growth/instruments/draws/featured';
import { poolLevel, type poollevel } from '#growth/instruments/draws/poollevel';
import { stepCell, stepcell } from '#growth/instruments/draws/stepcell';
import type { LimitedPool, Pool } from '#growth/instruments/pool';
import { colour, nightText, smallJadeButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Where one to four instruments float above the chest. */
const places = [
  [[0, 230]],
  [
    [-150, 220],
    [150, 220],
  ],
  [
    [0, 250],
    [-226, 120],
    [226, 120],
  ],
  [
    [-112, 270],
    [112, 270],
    [-262, 40],
    [262, 40],
  ],
] as const;

/** What a pool holds, and how far the player has come in it. */
export class poolpage extends basecomponent {
  node_featured!: Node;
  txt_desc!: Label;
  txt_time!: Label;
  txt_prog!: Label;
  btn_prob!: Button;
  level_pool!: poollevel;
  lv_steps!: pxlistview;
  #endsAt = 0;
  /** The step to which the list was scrolled last. */
  #next = -1;

  override onLoad(): void {
    super.onLoad();
    this.schedule(() => this.#tick(), 1);
  }

  setData(pool: Pool): void {
    const isLimited = !isCardPool(pool);
    const at = places[Math.min(places.length, pool.drawFaqi.length) - 1];
    this.node_featured.children.forEach((child, i) => {
      child.active = i < at.length;
      if (!child.active) return;
      child.setPosition(at[i][0], at[i][1]);
      child.getComponent(featured)!.setData(pool.drawFaqi[i]);
    });
    this.txt_desc.node.y = isLimited ? -386 : -304;
    const more = isLimited ? priceNote(pool) : pool.desc;
    this.txt_desc.text = [pool.instruction, more].filter(Boolean).join('\n');
    this.onPress(this.btn_prob, () =>
      tipsmanager.instance.showTip('prefab/faqi/faqidrawprobtips', { pool: isLimited ? pool : undefined }),
    );
    this.level_pool.active = !isLimited;
    this.lv_steps.active = this.txt_time.active = this.txt_prog.active = isLimited;
    if (isLimited) this.#showSteps(pool as LimitedPool);
    else this.level_pool.show();
  }

  #showSteps(pool: LimitedPool): void {
    this.#endsAt = pool.endsAt;
    this.#tick();
    this.lv_steps.cell = stepCell;
    this.lv_steps.show(pool.steps, stepcell, (cell, _, index) => cell.setData(pool, index));
    this.txt_prog.text = `${pool.prog}/${pool.steps.at(-1)?.gachaNum ?? 0}`;
    // Scrolls past the rewards that were taken.
    const next = pool.steps.findIndex(({ gachaNum }) => pool.extReward.includes(gachaNum) || gachaNum > pool.prog);
    if (next !== this.#next) this.lv_steps.scrollToItem(next);
    this.#next = next;
  }

  #tick(): void {
    const left = Math.max(0, this.#endsAt - ask.serverTime());
    this.txt_time.text = commontool.instance.getActivityOverTimeStr(left);
  }
}

/** Tells which item pays for a draw when the player has no tickets. */
function priceNote({ ticketId, itemId }: Pool): string {
  const [ticket, item] = [ticketId, itemId].map((id) => clientdb.instance.getBaseDataByID(id).baseData?.name);
  return item ? text(433021, ticket, item) : '';
}

export const poolPage = (): Node =>
  node(
    'poolpage',
    { size: [720, 700], with: part(poolpage) },
    node('node_featured', {}, ...places[3].map(() => featuredPlace({}))),
    smallJadeButton('btn_prob', 433020, { at: [278, -150], width: 136 }),
    nightText('txt_time', '', { at: [0, -206], fontSize: 24, bold: true, color: colour.straw }),
    nightText('txt_prog', '', { at: [278, -206], fontSize: 24, bold: true, color: colour.straw }),
    poolLevel('level_pool', { at: [0, -232] }),
    scroll('lv_steps', {
      as: pxlistview,
      at: [0, -286],
      size: [648, 136],
      vertical: false,
      horizontal: true,
    }),
    nightText('txt_desc', '', { at: [0, -304], fontSize: 22, lineHeight: 30 }),
  );
