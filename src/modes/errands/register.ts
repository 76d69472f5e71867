import { ties } from '#heroes/hero/ties';
import { out } from '#modes/errands/people';

ties.push((hero) => (out.some((tell) => tell().includes(hero.getID())) ? '武将外出未归' : undefined));
