import type { CardRecord } from '#net/link/protocol';
import { type Activity, activityOf } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { calledBy } from '#server/activitykinds/herocards';
import type { Role } from '#server/base/role';
import { anyOf, demand } from '#server/base/rules';
import { setting } from '#server/base/tables';
import { heroes } from '#server/heroes/heroes';
import type { ServerModule } from '#server/modules/module';

type Cards = Record<string, CardRecord>;

const PLACES = [1, 2, 3, 4, 5, 6];

const gameOf = (role: Role, id: number) => activityOf(role, id, 32);

/** Any card; some turn up more often. */
const draw = ({ cases }: Activity) => anyOf(Object.values(cases), ({ weight }) => weight).id as number;

const deal = (game: Activity): Cards => Object.fromEntries(PLACES.map((place) => [place, { id: draw(game), lock: 0 }]));

/** The six cards of a round are dealt when they are first looked at. */
function cardsOf(role: Role, game: Activity): Cards {
  const { activity } = game.control;
  const { cards } = deeds.get(role, activity);
  if (!cards) deeds.change(role, activity, { cards: deal(game) });
  return deeds.get(role, activity).cards;
}

const locked = (cards: Cards) => Object.values(cards).filter(({ lock }) => lock).length;

export default {
  requests: {
    query: (role, id) => cardsOf(role, gameOf(role, id)),

    changeLock(role, id, place) {
      const cards = cardsOf(role, gameOf(role, id));
      const card = cards[place];
      demand(card, 'common_game_praram');
      const lock = 1 - card.lock;
      // One card at least has to turn.
      demand(!lock || locked(cards) < PLACES.length - 1, 'puzzle_cannot_lock');
      deeds.change(role, id, { cards: { ...cards, [place]: { ...card, lock } } });
      return { [place]: lock };
    },

    spinning(role, id) {
      const game = gameOf(role, id);
      const cards = cardsOf(role, game);
      demand(!calledBy(cards, game.cases), 'insufficient_conditions');
      role.pay([[setting('puzzle_ticket_item_id'), 1 + locked(cards)]], 'puzzle_ticket_not_enough');
      const turned = Object.entries(cards).map(([place, card]) => [
        place,
        card.lock ? card : { id: draw(game), lock: 0 },
      ]);
      deeds.change(role, id, { cards: Object.fromEntries(turned) });
      return cardsOf(role, game);
    },

    exchange(role, id) {
      const game = gameOf(role, id);
      const cards = cardsOf(role, game);
      const hero = calledBy(cards, game.cases);
      demand(hero, 'puzzle_cannot_exchange');
      const [drop] = role.give([[hero, 1]]);
      deeds.change(role, id, { cards: deal(game) });
      role.push('ActivityPuzzle', 'onUpdate', cardsOf(role, game));
      return { dropData: [{ ...drop, petID: Math.max(...Object.keys(heroes.of(role)).map(Number)) }] };
    },
  },
} satisfies ServerModule<'ActivityPuzzle'>;
