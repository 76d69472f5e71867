import { bullet_weirao } from '#battle/bullet/bullet_weirao';
import { weiruprop } from '#battle/fire/weiruprop';
import { firebase } from '#battle/skill/firebase';

export class fire_weirao extends firebase<weiruprop> {
  static readonly prop = weiruprop;

  protected createBullet(done: () => void): void {
    this.stagger(
      this.countOf(this.prop.count),
      () => 0,
      (i) => this.shoot(bullet_weirao, i),
      done,
    );
  }
}
