// The instruments that lead the three bouts, two in each: the player's own, which he puts in order, and an opponent's,
// compared with them.
import { commondefine, SCHOOLS } from '#data/commondefine';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { faqimanager } from '#growth/instruments/faqimanager';
import { relicMedal, relicmedal } from '#growth/instruments/relicmedal';
import { oddsAgainst } from '#modes/duels/odds';
import { BOUTS, LEADS, leadersOf, meet } from '#modes/formation/fight/leads';
import { Server } from '#net/link/csdefmanager';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { dragToSwap } from '#ui/nodes/dragswap';
import { askFrom } from '#ui/nodes/lockbutton';

const bouts = Array.from({ length: BOUTS }, (_, i) => i);
/** Where the instruments of a bout stand. */
const middleOf = (bout: number) => 176 * (bout - 1);
const spots = bouts.flatMap((bout) => [-41, 41].map((aside) => middleOf(bout) + aside));

/** The school of a fighter without instruments: metal. */
const BARE = 1;
export const schoolOf = (id: number | undefined) => clientdb.instance.getData('faqi')?.[id ?? 0]?.faqiCamp ?? BARE;

const schoolsOf = (order: readonly number[]) => (order.length ? order.map(schoolOf) : [BARE]);

/** For `requests`: the next exchange waits for the answer, because it needs the new order. */
export const EXCHANGE = 'leads';

interface Held {
  slot: number;
  id: number;
}
/** The player's main instruments in their order. */
const ownOrder = (): Held[] =>
  Object.entries(faqimanager.instance.getFaQiByType(commondefine.FAQI_TYPE.ZHU)).flatMap(([slot, id]) =>
    id > 0 ? { slot: Number(slot), id } : [],
  );

/** The leading instruments, bout by bout; if there are too few, the first ones lead again. */
const leaders = <One>(order: readonly One[]): (One | undefined)[] =>
  bouts.flatMap((bout) => leadersOf(bout, order.length || 1).map((place) => order[place]));

/** The letter of a school on its medal. */
export const schoolMark = (name: string, place: Omit<Place, 'size'>, ...children: Node[]): Node =>
  sprite(
    name,
    'pick/school1',
    { ...place, size: [42, 42] },
    label('text_school', '', { at: [0, 1], fontSize: 24, bold: true }),
    ...children,
  );
export function showSchool(mark: Node, school: number): void {
  mark.getComponent(Sprite)!.picture = `pick/school${school}`;
  mark.find('text_school')!.getComponent(Label)!.text = SCHOOLS[school];
}

/**
 * The schools of an opponent's leading instruments. Arrows show which of them the player's overcome or lose to, a word
 * who would win.
 */
export class rivalleads extends basecomponent {
  text_odds!: Label;
  node_schools!: Node;
  #instruments: readonly number[] = [];
  #power = 0;

  show(instruments: readonly number[], power: number): void {
    this.#instruments = instruments;
    this.#power = power;
    this.redraw();
  }

  override redraw(): void {
    const held = ownOrder().map(({ id }) => id);
    const { words, paper } = oddsAgainst(this.#power, [schoolsOf(held), schoolsOf(this.#instruments)]);
    this.text_odds.text = words;
    this.text_odds.color = paper;
    const own = leaders(held).map(schoolOf);
    for (const [i, id] of leaders(this.#instruments).entries()) {
      const mark = this.node_schools.children[i];
      const school = schoolOf(id);
      const met = meet(own[i], school);
      showSchool(mark, school);
      mark.find('rise')!.active = met > 0;
      mark.find('fall')!.active = met < 0;
    }
  }
}

fieldTypes.schools = rivalleads;

/** Named `schools_...` it fills the field of the same name. */
export const rivalLeads = (name: string, place: Place): Node =>
  nested(
    name,
    () =>
      node(
        '',
        { with: part(rivalleads) },
        paperText('text_odds', '', { at: [-312, 0], fontSize: 25, bold: true }),
        node(
          'node_schools',
          {},
          ...spots.map((x) =>
            schoolMark(
              '',
              { at: [x, 0] },
              sprite('rise', 'ui/mark/rise', { at: [30, 0], size: [26, 26] }),
              sprite('fall', 'ui/mark/fall', { at: [30, 0], size: [26, 26] }),
            ),
          ),
        ),
      ),
    place,
  );

/** The player's own: two of them change places by a drag, or by a tap on each. */
export class ownleads extends basecomponent {
  node_held!: Node;
  #chosen: Held | undefined;

  override onLoad(): void {
    super.onLoad();
    const places = [...this.node_held.children];
    dragToSwap(places, {
      isFree: (i) => places[i].active,
      swap: (i, other) => askFrom(places[i], () => this.#swap(this.#order[i], this.#order[other])),
    });
    this.redrawSoon();
  }

  get #order(): (Held | undefined)[] {
    return leaders(ownOrder());
  }

  override redraw(): void {
    const order = this.#order;
    for (const [i, place] of this.node_held.children.entries()) {
      const held = order[i];
      place.active = !!held;
      if (!held) continue;
      place.find('relic')!.getComponent(relicmedal)!.show(faqimanager.instance.getFaqiData(held.id));
      place.find('ring')!.active = held.id === this.#chosen?.id;
      this.onPress(place, () => this.#choose(held));
    }
  }

  #choose(held: Held): void {
    const chosen = this.#chosen;
    this.#chosen = chosen ? undefined : held;
    if (chosen) this.#swap(chosen, held);
    this.redraw();
  }

  /** Exchanges the instruments of two bouts, counted from 0; an instrument that leads both stays. */
  swapBouts(one: number, other: number): void {
    const order = ownOrder();
    for (let i = 0; i < LEADS; i++) this.#swap(order[LEADS * one + i], order[LEADS * other + i]);
  }

  /** The first request takes `other` out of its slot, the second puts it into the free one. */
  #swap(one: Held | undefined, other: Held | undefined): void {
    if (!one || !other || one.id === other.id || !requests.use(EXCHANGE)) return;
    Server.Faqi.modifySlot(one.id, other.slot);
    Server.Faqi.modifySlot(other.id, one.slot);
  }
}

fieldTypes.leads = ownleads;

/** Named `leads_...` it fills the field of the same name. As wide as the opponents', with the rule of schools below. */
export const ownLeads = (name: string, place: Place): Node =>
  nested(
    name,
    () =>
      node(
        '',
        { with: part(ownleads) },
        paperText('', '我方先手', { at: [-312, 12], size: [92, 30], fontSize: 22, bold: true }),
        paperText('', '拖动互换', { at: [-312, -16], size: [92, 26], fontSize: 20 }),
        paperText('', '金克木，木克土，土克水，水克火，火克金：该场伤害提高一成', {
          at: [-50, -64],
          size: [596, 28],
          fontSize: 21,
        }),
        ...bouts.map((bout) =>
          paperText('', text(204113, bout + 1), { at: [middleOf(bout), 54], fontSize: 22, bold: true }),
        ),
        node(
          'node_held',
          {},
          ...spots.map((x) =>
            node(
              '',
              { at: [x, 0], size: [80, 80], with: part(Button) },
              sprite('ring', 'effect/ring', { size: [112, 112], color: colour.gold, active: false }),
              relicMedal('relic', 74),
            ),
          ),
        ),
      ),
    place,
  );
