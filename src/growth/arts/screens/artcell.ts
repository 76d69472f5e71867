import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import { isReached, levelFor, nextOf, priceOf, type risingtier } from '#growth/arts/screens/risingart';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { effectsOf } from '#heroes/power/attributes';
import { effectsText } from '#heroes/power/effectstext';
import { dress } from '#ui/blocks';
import { lacking, spendOn } from '#ui/growth/spend';
import type { c_icon } from '#ui/icons/c_icon';
import { stockText } from '#ui/icons/stocktext';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { playOnce } from '#ui/skeletons/playonce';

/** An art that the player raises: what it gives, and the price of its next level. */
export abstract class artcell extends basecomponent {
  text_name!: Label;
  text_add!: Label;
  img_disc!: Sprite;
  img_icon!: Sprite;
  btn_up!: Button;
  node_refreshCost!: Node;
  icon_refreshCost!: c_icon;
  text_refreshCost!: RichText;
  img_max!: Sprite;
  img_need!: Sprite;
  text_need!: Label;
  text_need_lv!: Label;
  node_eft!: Node;
  protected abstract readonly tier: risingtier;
  /** Number of the tier, used in the paths of its pictures. */
  protected abstract readonly folder: number;
  protected id = 0;

  protected abstract levelUp(id: number): boolean;
  /** Text: what the player must do to learn the art. */
  protected abstract lesson(): string;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_up, {
      // If items are missing, `spendOn` tells the player so; the level is only checked after that.
      allowed: () => lacking(this.#price()) !== undefined || this.#mayRise(),
      costs: () => this.#price(),
      send: () => this.levelUp(this.id),
    });
  }

  show(id: number, grew: boolean): void {
    this.id = id;
    const row = this.row;
    const isLearned = this.tier.isLearned(id);
    const next = isLearned ? nextOf(this.tier, id) : null;
    const mayRise = !!next && isReached(this.tier, next);
    this.text_name.text = `${row.Name} (${row.lv}级)`;
    this.text_add.text = effectsText(effectsOf(row));
    this.img_icon.picture = wuxuemanager.instance.getIconPath(row.code, this.folder);
    this.img_disc.grey = this.img_icon.grey = !isLearned;
    this.img_need.active = !isLearned;
    if (!isLearned) this.text_need.text = this.lesson();
    this.img_max.active = isLearned && !next;
    this.btn_up.active = !!next;
    dress(this.btn_up, mayRise ? 'jade' : 'grey');
    this.text_need_lv.active = !!next && !mayRise;
    if (next) this.text_need_lv.text = `主角${levelFor(this.tier, next)}级可继续升级`;
    this.showCost(mayRise ? next : null, 'ItemId', 'ItemNum');
    if (grew) playOnce(this.node_eft, 'eft_life_304', 'hurt');
  }

  /** The art's row at its current level, or at level 1 if it isn't learned. */
  protected get row(): Row<'wuxueEffect1'> | Row<'wuxueEffect2'> | Row<'wuxueSkill1'> {
    return this.tier.getConfigData(this.id, this.tier.getLevel(this.id) ?? 1)!;
  }

  protected showCost(row: object | null, id: string, count: string): void {
    const { [id]: item, [count]: need } = (row ?? {}) as Record<string, number>;
    this.node_refreshCost.active = item > 0;
    if (!(item > 0)) return;
    this.icon_refreshCost.setItemId(item);
    this.text_refreshCost.text = stockText(clientdb.instance.getDataByID(item)?.getCount() ?? 0, need);
  }

  #price() {
    return priceOf(nextOf(this.tier, this.id));
  }

  #mayRise(): boolean {
    const next = nextOf(this.tier, this.id);
    const mayRise = !!next && isReached(this.tier, next);
    if (next && !mayRise) tipsmanager.instance.flyMsg(`主角${levelFor(this.tier, next)}级方可继续升级`);
    return mayRise;
  }
}
