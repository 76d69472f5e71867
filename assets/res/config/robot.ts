import { heroAt } from './balance/expected';
import { range, rowsOf, table } from './balance/table';
import names from './defaultnickname.json';

const HERO = 10001;
/** Where the hero stands in formation battles. */
const PLACE = 2;

const [, ...parts] = rowsOf('defaultnickname', names);
/** A step of this length meets every combination before one comes again. */
const STRIDE = 7919;

function nameOf(id: number): string {
  const { length } = parts;
  const at = id * STRIDE;
  const [surname, midname, name] = [at, Math.floor(at / length), Math.floor(at / length ** 2)].map((i) => i % length);
  return parts[surname].surname + parts[midname].midname + parts[name].name;
}

/** Fight points by level, from 0. */
const powers = range(96, 0).map((level) => heroAt(level).power);

/** Opponents as strong as players of an old world. Each has the arena's rank of its id until a player takes it. */
export default table(
  {
    int: 'ID face level fight station1..10 monsterDetailBottomRate',
    string: 'name',
    intarray: 'monsterIdTop monsterIdBottom petLevel equip equipLevel holy holylevel',
  },
  () =>
    range(5000).map((ID) => {
      const exact = 95 - 9.8 * Math.log(ID);
      const level = Math.floor(exact);
      return {
        ID,
        face: 1 + (ID % 10),
        level,
        name: nameOf(ID),
        fight: Math.round(powers[level] * (powers[level + 1] / powers[level]) ** (exact - level)),
        [`station${PLACE}`]: HERO,
        petLevel: [0, level],
      };
    }),
);
