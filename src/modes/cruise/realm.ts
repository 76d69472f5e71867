/** A point of a country's picture, from its upper left corner. */
export type Place = readonly [x: number, y: number];

/** The squares before the six cities. */
export const CITIES: readonly Place[] = [
  [250, 521],
  [520, 453],
  [724, 611],
  [226, 831],
  [492, 757],
  [706, 951],
];

/** From city to city; each bends towards a point between them. */
export const ROADS: readonly (readonly [from: number, to: number, bend: Place])[] = [
  [0, 1, [380, 393]],
  [1, 2, [640, 463]],
  [0, 4, [330, 663]],
  [4, 1, [560, 583]],
  [0, 3, [180, 643]],
  [3, 4, [360, 843]],
  [4, 2, [620, 723]],
  [4, 5, [560, 883]],
  [5, 2, [800, 763]],
  [3, 5, [460, 1023]],
];

/** The longest distance between two steps on a road, px. */
const STRIDE = 18;

const distance = ([ax, ay]: Place, [bx, by]: Place) => Math.hypot(ax - bx, ay - by);
const lengthOf = (way: readonly Place[]) => way.slice(1).reduce((sum, place, i) => sum + distance(way[i], place), 0);

/** The places of a road, its cities included. */
function pave(from: Place, bend: Place, to: Place): Place[] {
  const count = Math.ceil((distance(from, bend) + distance(bend, to)) / STRIDE);
  return Array.from({ length: count + 1 }, (_, i) => {
    const t = i / count;
    const at = (axis: 0 | 1) => (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * bend[axis] + t ** 2 * to[axis];
    return [at(0), at(1)] as const;
  });
}

const roads = ROADS.flatMap(([from, to, bend]) => {
  const way = pave(CITIES[from], bend, CITIES[to]);
  return [
    { from, to, way },
    { from: to, to: from, way: [...way].reverse() },
  ];
});

/** The shortest way along the roads, as places that lie a step apart. */
export function wayBetween(from: number, to: number): readonly Place[] {
  const direct = roads.filter((road) => road.from === from && road.to === to).map(({ way }) => way);
  const over = roads
    .filter((road) => road.from === from)
    .flatMap((first) =>
      roads
        .filter((next) => next.from === first.to && next.to === to)
        .map(({ way }) => [...first.way, ...way.slice(1)]),
    );
  return [...direct, ...over].sort((a, b) => lengthOf(a) - lengthOf(b))[0];
}
