import type { Offer } from '#battle/picks/gatherskillpool';
import type { pilot } from '#battle/pilot/pilot';

/** The same thumb, but it learns whatever comes. */
export const careless = (Thumb: typeof pilot) =>
  class extends Thumb {
    override pick(offers: readonly Offer[]): void {
      const { skillPool, random } = this.battle;
      skillPool.addSkill(offers[random.whole(0, offers.length)]);
    }
  };

/** The same thumb, but it knows which skill families serve here, best first. */
export const expert = (Thumb: typeof pilot, families: readonly number[]) =>
  class extends Thumb {
    override pick(offers: readonly Offer[]): void {
      const place = ({ id }: Offer) => {
        const at = families.indexOf(Math.floor(id / 10));
        return at < 0 ? families.length : at;
      };
      this.battle.skillPool.addSkill([...offers].sort((a, b) => place(a) - place(b))[0]);
    }
  };
