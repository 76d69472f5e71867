import { UI_EVT } from '#data/events/eventdef';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, type Place, richtext, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { escapeText, type RichText } from '#engine/text/richtext';
import { tween } from '#engine/time/tween';
import { colour, stamp } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import { basecomponent } from '#ui/nodes/basecomponent';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';
import type { Lead, Look } from '#ui/rewards/leads';

/** What every row of rewards shows. */
export interface Contents {
  lead: Lead;
  title: string;
  goods: readonly Goods[];
}

/** Size of a row. */
export const [WIDTH, HEIGHT] = [648, 154];
/** Gap between two rows. */
export const GAP = 10;
/** Middle of the right column, which is 160 wide and has a button, a text or the seal. */
export const ACTION = 231;
const LEAD = -262;
export const FIRST_GOOD = -161;

const REACHED = '#00520c';
const MISSING = '#9a1f10';

/** A row of rewards. Derived classes add what the player can do with it. */
export abstract class rewardcell extends basecomponent {
  img_ground!: Sprite;
  img_pale!: Sprite;
  node_lead!: Node;
  text_title!: RichText;
  goods_row!: goodsshelf;
  img_state!: Sprite;
  text_state!: Label;
  /** What the row showed before. */
  #shown = { title: '', isDone: false };
  /** The picture at its left. */
  #lead: readonly [lead: Lead, look: Look] | undefined;

  abstract setData(contents: Contents): void;

  protected fill({ lead, title, goods }: Contents, look: Look, note = ''): void {
    this.img_ground.picture = look === 'ready' ? 'ui/row/chosen' : 'ui/row/light';
    this.img_pale.node.active = look === 'taken';
    if (lead !== this.#lead?.[0] || look !== this.#lead[1]) {
      this.#lead = [lead, look];
      this.node_lead.destroyChildren();
      this.node_lead.add(lead(look));
    }
    this.text_title.text = `${escapeText(title)}  ${note}`;
    this.goods_row.show(goods);
  }

  /** The player's progress, as a text behind the title. */
  protected progress([now, goal]: readonly [now: number, goal: number]): string {
    const numbers = [Math.min(now, goal), goal].map((number) => commontool.instance.intToString(number, 10_000));
    return `<color=${now >= goal ? REACHED : MISSING}>(${numbers.join('/')})</color>`;
  }

  /**
   * Shows the seal of a row that is done. If the row was open before, the seal is stamped on with an animation, and
   * again when the player closes the popup with the rewards, which covered the row.
   */
  protected seal(word: string, title: string): void {
    this.img_state.node.active = !!word;
    this.text_state.text = word;
    const before = this.#shown;
    this.#shown = { title, isDone: !!word };
    if (!word || title !== before.title) this.removeEvt(UI_EVT.REWARD_TIP_CLOSE);
    else if (!before.isDone) {
      this.#press();
      this.addEvt(UI_EVT.REWARD_TIP_CLOSE, () => {
        this.removeEvt(UI_EVT.REWARD_TIP_CLOSE);
        this.#press();
      });
    }
  }

  #press(): void {
    const { node } = this.img_state;
    node.scale = 2;
    tween(node).to(0.22, { scale: 1 }, { ease: 'quadIn' }).start();
  }
}

/** The node of a `rewardcell`; `y` moves the content within a higher row. */
export const rewardRow = (name: string, place: Place, { height = HEIGHT, y = 0 }, ...action: Node[]): Node =>
  node(
    name,
    { size: [WIDTH, height], ...place },
    sprite('img_ground', 'ui/row/light', { size: [WIDTH, height] }),
    node('node_lead', { at: [LEAD, y] }),
    richtext('text_title', '', {
      at: [-201, y + 48],
      anchor: [0, 0.5],
      size: [342, 34],
      fontSize: 25,
      bold: true,
      color: colour.brown,
    }),
    goodsShelf('goods_row', { at: [FIRST_GOOD, y - 22] }),
    sprite('img_pale', 'ui/row/light', { size: [WIDTH, height], opacity: 138, active: false }),
    stamp('img_state', '', { at: [ACTION, y], active: false }, 'text_state'),
    ...action,
  );
