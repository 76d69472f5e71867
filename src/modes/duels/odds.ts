import { petmanager } from '#heroes/hero/petmanager';
import { features } from '#main/features';
import { chanceAgainst } from '#modes/formation/fight/odds';
import { colour } from '#ui/blocks';

/** The words for a chance to win of at least `from`, and their colours on a dark ground and on paper. */
const ODDS = [
  { from: 0.65, words: '占优', night: colour.gain, paper: colour.green },
  { from: 0.35, words: '相当', night: colour.straw, paper: colour.brown },
  { from: 0, words: '难敌', night: colour.loss, paper: colour.cinnabar },
] as const;

/** The player's odds against an opponent of this fight point. */
export function oddsAgainst(power: number, schools?: Parameters<typeof chanceAgainst>[2]): (typeof ODDS)[number] {
  const chance = chanceAgainst(power / features.fightPoint(), petmanager.instance.getSupport(), schools);
  return ODDS.find(({ from }) => chance >= from)!;
}
