import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { Sprite } from '#engine/picture/sprite';
import { node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { type Arms, artAfter } from '#modes/formation/arms';
import { pictures } from '#modes/formation/view/pictures';
import { colour, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Between two instruments, and how much further the next one stands from its neighbours. */
const STEP = 79;
const ROOM = 16;
const LIFTED = 24;
/** How far the rage rises in its bowl. */
const [EMPTY, FULL] = [-150, 0];
const GLOW = { ease: 'sineInOut' } as const;

/** The hero's instruments in their order, the next one lit and lifted, and his art, which fills with rage. */
export class arsenalrow extends basecomponent {
  node_slots!: Node;
  node_rage!: Node;
  node_fire!: Node;
  img_art!: Sprite;
  text_art!: Label;
  #arms: Arms | undefined;
  #arts = 0;

  /** `first`: the instrument that he begins with. */
  show(arms: Arms, first = 0): void {
    this.#arms = arms;
    this.#arts = 0;
    for (const part of [this.node_rage, this.node_fire]) stopTweens(part);
    this.node_rage.y = EMPTY;
    this.node_fire.opacity = 0;
    for (const [i, slot] of this.node_slots.children.entries()) {
      const instrument = arms.instruments[i];
      slot.active = !!instrument;
      if (!instrument) continue;
      slot.find('disc')!.getComponent(Sprite)!.picture = `ui/disc/${instrument.row.quality}`;
      slot.find('icon')!.getComponent(Sprite)!.picture = `icon/faqi/${instrument.row.icon}`;
    }
    this.#showArt();
    this.#light(first, 0);
  }

  /** Shows that this instrument is used now. */
  use(instrument: number): void {
    const count = this.#arms!.instruments.length;
    this.#light((instrument + 1) % count, 0.25);
    const now = this.node_slots.children[instrument];
    now.opacity = 120;
    tween(now).delay(0.6).to(0.3, { opacity: 255 }).start();
  }

  /** The art has been used; the other one comes next. */
  useArt(): void {
    this.#arts++;
    this.#showArt();
  }

  setRage(rage: number): void {
    stopTweens(this.node_rage);
    tween(this.node_rage)
      .to(0.3, { y: EMPTY + ((FULL - EMPTY) * rage) / 100 }, { ease: 'quadOut' })
      .start();
    stopTweens(this.node_fire);
    if (rage < 100) this.node_fire.opacity = 0;
    else tween(this.node_fire).to(0.4, { opacity: 220 }, GLOW).to(0.4, { opacity: 110 }, GLOW).forever().start();
  }

  #showArt(): void {
    const { folder, icon, name } = artAfter(this.#arms!, this.#arts);
    this.img_art.picture = `icon/${folder}/${icon}`;
    this.text_art.text = name;
  }

  /** Lights the next instrument; the others make room for it. */
  #light(next: number, seconds: number): void {
    for (const [i, slot] of this.node_slots.children.entries()) {
      const isNext = i === next;
      const aside = ROOM * Math.sign(i - next);
      slot.find('glow')!.active = slot.find('ring')!.active = isNext;
      stopTweens(slot);
      slot.opacity = 255;
      const place = {
        x: i * STEP + aside,
        y: isNext ? LIFTED : 0,
        scaleX: isNext ? 1.24 : 1,
        scaleY: isNext ? 1.24 : 1,
      };
      if (seconds) tween(slot).to(seconds, place, { ease: 'backOut' }).start();
      else Object.assign(slot, place);
    }
  }
}

/** The corners of the bowl's opening. */
const opening = Array.from({ length: 28 }, (_, i) => {
  const angle = (i / 28) * 2 * Math.PI;
  return { x: 74 * Math.cos(angle), y: 74 * Math.sin(angle) };
});

const slot = () =>
  node(
    'slot',
    {},
    sprite('', pictures.slot, { size: [84, 88] }),
    sprite('glow', 'effect/glow', { size: [190, 190], color: colour.straw, opacity: 190, active: false }),
    sprite('disc', 'ui/disc/3', { size: [74, 74] }),
    sprite('icon', '', { at: [0, 1], size: [58, 58] }),
    sprite('ring', 'effect/ring', { size: [112, 112], color: colour.straw, active: false }),
  );

export const arsenalRow = (name: string, place: Place): Node =>
  node(
    name,
    { ...place, with: part(arsenalrow) },
    node(
      '',
      { at: [-262, 12] },
      sprite('node_fire', 'effect/glow', { size: [340, 340], color: 0xff7a3a, opacity: 0 }),
      sprite('', pictures.bowl),
      node('', { with: part(Clip, { shape: opening }) }, sprite('node_rage', pictures.rage)),
      sprite('img_art', '', { at: [0, 4], size: [104, 104] }),
      sprite('', pictures.rim),
      sprite('', 'ui/tag/7', { at: [0, -84], size: [140, 38] }),
      nightText('text_art', '', {
        at: [0, -83],
        size: [126, 34],
        fontSize: 25,
        bold: true,
        color: colour.onGold,
        outline: undefined,
      }),
    ),
    node('node_slots', { at: [-110, 4] }, ...Array.from({ length: 6 }, slot)),
  );
