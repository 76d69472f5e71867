import { commontool } from '#data/tools/commontool';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import type { Way } from '#modes/expedition/expedition';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { pictures } from '#modes/expedition/pictures';
import { powerOf } from '#modes/formation/foes';
import { gather } from '#modes/formation/gathering';
import { colour, tag } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Where the foes stand: the leader in front, one behind him. */
const PLACES = [
  [24, 0],
  [-52, 12],
] as const;
const FOES = 0.48;
/** The steps to the side with which a ledge shakes before it sinks, px. */
const SHAKES = [-5, 10, -10, 10, -10, 5];

const run = expeditionmanager.instance;
const tips = tipsmanager.instance;

/** A ledge by the road: the foes of the next stage, a question mark for later ones, nothing once they are beaten. */
export class expeditioncell extends basecomponent {
  img_glow!: Sprite;
  img_bg!: Sprite;
  node_pet!: Node;
  node_foes!: Node;
  node_double!: Node;
  node_fight!: Node;
  text_fight!: Label;
  text_later!: Label;

  setData(way: Way): void {
    const { stage, line } = way;
    const ahead = stage - run.getExpeditionDB().barrierID;
    const isNext = ahead === 1;
    const isDouble = (line.times ?? 1) > 1;
    this.img_bg.picture = isDouble ? pictures.gold : pictures.ledge;
    this.img_glow.node.active = this.node_fight.active = isNext;
    this.img_glow.color = isDouble ? 0xffc04a : 0xffffff;
    this.node_double.active = isNext && isDouble;
    this.text_later.node.active = ahead > 1;
    this.node_pet.getComponent(Button)!.interactable = isNext;
    if (!isNext) return;
    const foes = run.foesOf(line);
    gather(this.node_foes, foes, PLACES, FOES);
    this.text_fight.text = commontool.instance.intToString(powerOf(foes));
    this.onPress(this.node_pet, () => {
      // The servers count no fight before the blessing is chosen.
      if (run.choice.length) tips.showExpeditionChooseBuffTip();
      else tips.showTip('prefab/expedition/expeditioninfotip', way);
    });
  }

  /** The foes are beaten. */
  sink(done: () => void): void {
    const ledge = this.img_bg.node;
    const fall = tween(ledge);
    for (const x of SHAKES) fall.by(0.06, { x });
    fall.to(0.4, { y: -100, opacity: 0 }, { ease: 'sineIn' }).call(done).start();
  }
}

export const ledge = (): Node =>
  nested('ledge', () =>
    node(
      'ledge',
      { with: part(expeditioncell) },
      sprite('img_glow', 'effect/glow', { at: [0, 50], size: [330, 330], opacity: 150 }),
      button(
        'node_pet',
        { at: [0, 40], size: [230, 220] },
        node(
          '',
          { at: [0, -40] },
          sprite('img_bg', pictures.ledge),
          node('node_foes', { at: [0, 12] }),
          tag('node_double', 6, '双倍', { at: [78, 130], size: [84, 38], fontSize: 25 }),
        ),
      ),
      label('text_later', '?', {
        at: [0, 34],
        fontSize: 64,
        bold: true,
        color: 0x9fc0e4,
        outline: { color: colour.ink, width: 7 },
      }),
      sprite(
        'node_fight',
        'ui/pill/dark',
        { at: [0, -52], size: [158, 44] },
        sprite('', 'icon/crossed-swords@gold', { at: [-52, 0], size: [32, 32] }),
        label('text_fight', '', { at: [16, 1], size: [104, 32], fontSize: 25, bold: true, color: colour.cream }),
      ),
    ),
  );
