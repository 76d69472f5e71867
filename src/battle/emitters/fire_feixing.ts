import { bullet_feixing } from '#battle/bullet/bullet_feixing';
import { feixingprop } from '#battle/emitters/feixingprop';
import { firebase } from '#battle/emitters/firebase';

export class fire_feixing extends firebase<feixingprop> {
  static readonly prop = feixingprop;

  protected createBullet(done: () => void): void {
    const { count, interval } = this.prop;
    this.stagger(
      count,
      (i) => i * interval,
      (i) => this.shoot(bullet_feixing, i),
      done,
    );
  }
}
