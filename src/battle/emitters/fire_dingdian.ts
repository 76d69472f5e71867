import { bullet_dingdian } from '#battle/bullet/bullet_dingdian';
import { dingdianprop } from '#battle/emitters/dingdianprop';
import { firebase } from '#battle/emitters/firebase';

export class fire_dingdian extends firebase<dingdianprop> {
  static readonly prop = dingdianprop;

  protected createBullet(done: () => void): void {
    const { count, interval } = this.prop;
    this.stagger(
      count,
      (i) => i * interval,
      (i) => this.shoot(bullet_dingdian, i),
      done,
    );
  }
}
