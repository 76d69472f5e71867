import { petmanager } from '#heroes/hero/petmanager';
import { features } from '#main/features';
import { chanceAgainst } from '#modes/formation/fight/odds';
import { colour } from '#ui/blocks';

/** From a chance on, what is said of it, and the letters' colour on the night and on paper. */
const ODDS = [
  { from: 0.65, words: '占优', night: colour.gain, paper: colour.green },
  { from: 0.35, words: '相当', night: colour.straw, paper: colour.brown },
  { from: 0, words: '难敌', night: colour.loss, paper: colour.cinnabar },
] as const;

/** What is said of a fight that the player begins against somebody of this fight point. */
export function oddsAgainst(power: number, schools?: Parameters<typeof chanceAgainst>[2]): (typeof ODDS)[number] {
  const chance = chanceAgainst(power / features.fightPoint(), petmanager.instance.getSupport(), schools);
  return ODDS.find(({ from }) => chance >= from)!;
}
