import { bosses } from './balance/bosses';
import { foes, type Plan } from './balance/foes';
import { BOSS, COPY, ELITE, SMALL } from './balance/formations';
import people from './balance/people.json';
import { rowsOf, table } from './balance/table';

/** The builds of foes: their number in fights, and an icon where there is no room for the figure. */
const plans: Record<Plan, readonly [type: number, icon: string]> = {
  crawler: [1, 'beetle-shell'],
  hopper: [2, 'frog'],
  flyer: [3, 'bat-wing'],
  fourlegged: [4, 'wolf-head'],
  twolegged: [5, 'minotaur'],
  serpent: [6, 'sea-serpent'],
  plant: [7, 'evil-tree'],
  spirit: [8, 'haunting'],
};

/** A foe of the stages; its figure lies in `model/`. */
const foe = (ID: number, name: string, quality: number, figure: string, [petJobType, code1] = plans.fourlegged) => ({
  ...{ ID, name, quality, baseQuality: quality, petJobType, code1, code: code1, spineCode: figure },
});

const small = foes.map(({ name, code, plan }, i) => foe(SMALL + i + 1, name, 3, `enemy/${code}`, plans[plan]));
const elites = small.map((one, i) => ({ ...one, ID: ELITE + i + 1, quality: 5, baseQuality: 5 }));
const leaders = bosses.map(({ name, code }, i) => foe(BOSS + i + 1, name, 7, `boss/${code}`));
/** The last five bosses once more, for the formation copy. */
const copied = leaders.slice(5).map((one, i) => ({ ...one, ID: COPY + i + 1 }));

export default table(
  {
    int: 'ID camp quality baseQuality petJobType skill skill1 soulNum expItem isInPetList unlockSpecialEquipLv soulItem',
    number: 'hp attack defence speDefence qualityEffect',
    string: `name instruction deviation petJob code1 code spineCode drawCode
      specialEquip_icon specialEquip_name specialEquip_desc`,
    stringarray: 'dubbing',
    intarray: 'dubbingtime wayNum fragmentWayNum',
  },
  () => [...rowsOf('pet', people), ...copied, ...small, ...elites, ...leaders],
);
