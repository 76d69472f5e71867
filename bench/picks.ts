import type { Offer } from '#battle/picks/gatherskillpool';
import type { pilot } from '#battle/pilot/pilot';

/** The same pilot, but it picks skills at random. */
export const careless = (Thumb: typeof pilot) =>
  class extends Thumb {
    override pick(offers: readonly Offer[]): void {
      const { skillPool, random } = this.battle;
      skillPool.addSkill(offers[random.whole(0, offers.length)]);
    }
  };

/** The same pilot, but it prefers these families of skills, best first. */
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
