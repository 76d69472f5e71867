import { levelmanager } from '#battle/mainline/levelmanager';
import { commondefine } from '#data/commondefine';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import type { faqidata } from '#growth/instruments/faqidata';
import { relicMedal, type relicmedal } from '#growth/instruments/relicmedal';
import { darkOutline, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

export enum SLOT_STATE {
  /** Until a stage is won. */
  LOCKED = 0,
  /** Waits for an instrument. */
  OPEN = 1,
  /** Only to be looked at. */
  EMPTY = 3,
}

const breath = { ease: 'sineInOut' } as const;

/** "Unlocked by stage 2-5". */
export function lockText(mapID: number): string {
  const stage = levelmanager.instance.getMapCfgData(mapID);
  return text(433001, `${stage?.chapter ?? ''}-${stage?.map ?? ''}`);
}

/** A slot of a plan without an instrument. */
export class faqiaddnode extends basecomponent {
  img_show_add!: Sprite;
  img_show_lock!: Sprite;
  img_ring!: Sprite;
  txt_lock!: Label;
  relic_standin!: relicmedal;
  #state = SLOT_STATE.LOCKED;
  #parameter = 0;
  #slot = 0;
  #call: ((slot: number) => void) | undefined;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.node, this.#press);
    tween(this.img_show_add.node).to(0.5, { scale: 1.2 }, breath).to(0.5, { scale: 1 }, breath).forever().start();
  }

  /** `parameter`: the stage that opens a locked slot, the kind of instrument for the others. */
  setShowType(state: SLOT_STATE, parameter = 0, slot = 0): void {
    this.#state = state;
    this.#parameter = parameter;
    this.#slot = slot;
    this.img_show_add.active = this.img_ring.active = state === SLOT_STATE.OPEN;
    this.img_show_lock.active = this.txt_lock.active = state === SLOT_STATE.LOCKED;
    if (state === SLOT_STATE.LOCKED) this.txt_lock.text = lockText(parameter);
    this.relic_standin.active = false;
  }

  /** The instrument that fights from an open slot as long as the player leaves it empty. */
  setStandIn(instrument: faqidata | undefined): void {
    this.relic_standin.active = !!instrument;
    if (instrument) this.relic_standin.show(instrument);
  }

  /** `call` replaces what a tap on the slot does otherwise. */
  setCall(call: (slot: number) => void): void {
    this.#call = call;
  }

  #press(): void {
    const { OPEN, LOCKED } = SLOT_STATE;
    if (this.#call) this.#call(this.#slot);
    else if (this.#state === OPEN) {
      tipsmanager.instance.showTip('prefab/faqi/faqichoosetips', { faqiType: this.#parameter, pos: this.#slot });
    } else if (this.#state === LOCKED) tipsmanager.instance.flyMsg(this.txt_lock.text);
  }
}

export const slotNode = (kind: number, width: number): Node => {
  const isActive = kind === commondefine.FAQI_TYPE.ZHU;
  return node(
    'faqiaddnode',
    { size: [width, width], with: [part(Button), part(faqiaddnode)] },
    sprite('', isActive ? 'ui/disc/1' : 'ui/plate/1', { size: [width, width], color: 0x3f6f78, opacity: 190 }),
    relicMedal('relic_standin', width, { opacity: 130, active: false }),
    sprite('img_ring', 'effect/ring', { size: [1.1 * width, 1.1 * width], color: 0x7fe3cb }),
    sprite('img_show_add', 'ui/mark/plus', { size: [0.66 * width, 0.66 * width] }),
    sprite('img_show_lock', 'ui/mark/lock', { at: [0, 7], size: [36, 36] }),
    nightText('txt_lock', '', { at: [0, -24], fontSize: 20, bold: true, color: 0xcfdde0, outline: darkOutline }),
  );
};
