import { activity16 } from '#activity/packs/activity16';
import { phaseTime } from '#ui/rewards/timeleft';

export class themegift extends activity16 {
  protected override readonly timeLeft = phaseTime;
  protected override readonly order = 'number_1';
}
