import { bullet_weirao } from '#battle/bullet/bullet_weirao';
import { firebase } from '#battle/emitters/firebase';
import { weiruprop } from '#battle/emitters/weiruprop';

export class fire_weirao extends firebase<weiruprop> {
  static readonly prop = weiruprop;

  protected createBullet(done: () => void): void {
    this.stagger(
      this.prop.count,
      () => 0,
      (i) => this.shoot(bullet_weirao, i),
      done,
    );
  }
}
