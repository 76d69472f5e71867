import { bullet_yuandi } from '#battle/bullet/bullet_yuandi';
import { firebase } from '#battle/emitters/firebase';
import { yuandiprop } from '#battle/emitters/yuandiprop';

export class fire_yuandi extends firebase<yuandiprop> {
  static readonly prop = yuandiprop;

  protected createBullet(done: () => void): void {
    const { count, intervals } = this.prop;
    this.stagger(
      count,
      (i) => intervals[i] ?? 0,
      (i) => this.shoot(bullet_yuandi, i),
      done,
    );
  }
}
