import { text } from '#data/text';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import { petmanager } from '#heroes/hero/petmanager';
import { ANY_CAMP, type Conditions, judge, type Person, placesOf, weakestTeam } from '#modes/errands/conditions';
import { atHome } from '#modes/errands/people';
import { colour } from '#ui/blocks';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

const STEP = 128;

/** The places of a team, which the player fills, and the conditions that it has to meet. */
export class errandteam extends basecomponent {
  node_slots!: Node;
  node_needs!: Node;
  #conditions!: Conditions;
  /** Server ids by place. */
  #choice: (number | undefined)[] = [];
  #changed = () => {};

  /** `changed` is called whenever the choice changes. */
  show(conditions: Conditions, changed: () => void): void {
    this.#conditions = conditions;
    this.#changed = changed;
    const places = placesOf(conditions);
    this.node_slots.destroyChildren();
    places.forEach((_, i) => {
      const icon = this.node_slots.add(itemIcon('slot', { at: [(i - (places.length - 1) / 2) * STEP, 0] }));
      icon.getComponent(c_icon)!.enableIconClick(() => this.#pick(i));
    });
    this.#choose([]);
  }

  /** Server ids of the chosen heroes, in the order of their places. */
  get ids(): number[] {
    return this.#choice.filter((id) => id !== undefined);
  }
  get people(): Person[] {
    const { ids } = this;
    return atHome().filter(({ id }) => ids.includes(id));
  }
  get isReady(): boolean {
    return judge(this.#conditions, this.people).isMet;
  }

  /** Chooses the weakest team that meets the conditions; returns false if there is none. */
  fill(): boolean {
    const team = weakestTeam(this.#conditions, atHome());
    if (team) this.#choose(team.map(({ id }) => id));
    return !!team;
  }

  #pick(place: number): void {
    tipsmanager.instance.showBountyChooseTip({
      key: this.#conditions.ID,
      index: place + 1,
      choose: this.#choice,
      callback: (id) => {
        const choice = [...this.#choice];
        choice[place] = id;
        this.#choose(choice);
      },
    });
  }

  #choose(choice: (number | undefined)[]): void {
    this.#choice = choice;
    const places = placesOf(this.#conditions);
    this.node_slots.parts(c_icon).forEach((icon, i) => {
      const hero = petmanager.instance.getPetBySvrID(choice[i] ?? 0);
      if (hero) {
        icon.setItem(hero);
        icon.showNameBottom(2, colour.brown);
      } else icon.showAdd(places[i] < ANY_CAMP ? { iconRes: uihelper.instance.getCampIconFgRes(places[i]) } : {});
    });
    this.node_needs.destroyChildren();
    for (const need of judge(this.#conditions, this.people).needs) this.node_needs.add(needTag(need));
    this.#changed();
  }
}

fieldTypes.team = errandteam;

const needTag = ({ quality, met, count }: { quality: number; met: number; count: number }): Node =>
  sprite(
    'need',
    `ui/tag/${quality}`,
    { size: [178, 44] },
    label('', `${text(203700 + quality)} ${met}/${count}`, {
      at: [met < count ? 0 : -16, 1],
      fontSize: 24,
      bold: true,
      color: colour.cream,
    }),
    ...(met < count ? [] : [sprite('', 'ui/mark/tick', { at: [58, 1], size: [34, 34] })]),
  );

/** Named `team_...` it fills the field of the same name; its place is the middle of the people. */
export const errandTeam = (name: string, place: Place): Node =>
  nested(
    name,
    () =>
      node(
        'errandteam',
        { with: part(errandteam) },
        node('node_slots'),
        row('node_needs', { at: [0, -118], anchor: [0.5, 0.5], spacingX: 14 }),
      ),
    place,
  );
