import { text } from '#data/text';
import { engine } from '#engine/engine';
import type { Node, Point } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import type { TextBase } from '#engine/text/textbase';
import type { NodeTouch } from '#engine/touch/nodetouch';
import { type GuideStep, guidemanager } from '#main/guide/guidemanager';
import { MARGIN, type Spot } from '#main/guide/spot';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';

/** Room for the frame's glow around the hole. */
const LIGHT = 28;
const ROUND = 18;
/** Distance from the hole to the middle of the text, with room for the hand. */
const AWAY = 160;
/** Distance of the text from the screen's ends, where the bars are. */
const BARS = 310;

/** A hand at a hole in the dimmed screen: only what lies there can be touched, and touching it ends the step. */
export class guideentityfinger extends basecomponent {
  mask_click!: Node;
  node_finger!: Node;
  node_rect!: Node;
  node_frame!: Node;
  node_tip!: Node;
  node_speaker!: Node;
  rich_desc!: TextBase;

  override onLoad(): void {
    super.onLoad();
    new lateeffect(this.node_finger, 'ui_finger').show(true);
    new lateeffect(this.node_speaker, 'panda').show(true);
    this.onPress(this.mask_click.find('mask_bg')!, () => tipsmanager.instance.flyMsg(text(203828)));
    this.node_rect.on('touch-start', (touch: NodeTouch) => {
      touch.preventSwallow = this.#isOnTarget(touch);
    });
    this.node_rect.on('touch-end', (touch: NodeTouch) => {
      if (touch.preventSwallow) guidemanager.instance.nextStep();
    });
  }

  /** The hole is larger than the button: a touch at its edge could press another one. */
  #isOnTarget(touch: NodeTouch): boolean {
    const { x, y } = this.node_rect.toLocal(touch.x, touch.y);
    const { width, height } = this.node_rect;
    return Math.abs(x) <= width / 2 - MARGIN && Math.abs(y) <= height / 2 - MARGIN;
  }

  setData({ instruction }: GuideStep, spot: Spot): void {
    this.node_tip.active = !!instruction;
    this.rich_desc.text = instruction;
    this.place(spot);
  }

  /** Moves to its target. The hand points from the middle of the screen, where the text is. */
  place({ x, y, width, height }: Spot): void {
    const inwards = y < 0 ? 1 : -1;
    for (const part of [this.mask_click, this.node_rect, this.node_frame, this.node_finger]) part.setPosition(x, y);
    this.mask_click.getComponent(Clip)!.shape = rounded(width, height);
    this.node_rect.setSize(width, height);
    this.node_frame.setSize(width + LIGHT, height + LIGHT);
    this.node_finger.y += inwards * Math.min(20, height / 4);
    this.node_finger.scaleY = -inwards;
    this.node_finger.scaleX = x > 0 ? -1 : 1;
    const { top, bottom } = engine.free;
    this.node_tip.y = Math.max(bottom + BARS, Math.min(top - BARS, y + inwards * (height / 2 + AWAY)));
  }
}

/** Corners of a rectangle with round edges. */
function rounded(width: number, height: number): Point[] {
  const round = Math.min(ROUND, width / 2, height / 2);
  return Array.from({ length: 28 }, (_, i) => {
    const turn = ((Math.floor(i / 7) + (i % 7) / 6) * Math.PI) / 2;
    const [right, up] = [i < 7 || i >= 21 ? 1 : -1, i < 14 ? 1 : -1];
    return {
      x: right * (width / 2 - round) + round * Math.cos(turn),
      y: up * (height / 2 - round) + round * Math.sin(turn),
    };
  });
}
