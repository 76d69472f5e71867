import { holds } from '#heroes/hero/holds';
import { out } from '#modes/errands/people';

holds.push((hero) => (out.some((tell) => tell().includes(hero.getID())) ? '武将外出未归' : undefined));
