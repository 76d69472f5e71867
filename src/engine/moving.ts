import { Component } from '#engine/component';
import { report } from '#engine/report';
import { stage } from '#engine/stage';

const moving: (Moving | null)[] = [];

/** What plays by itself in game time: stepped after all updates and tweens, before the drawing. */
export abstract class Moving extends Component {
  abstract step(dt: number): void;

  override onEnable(): void {
    moving.push(this);
  }
  override onDisable(): void {
    const index = moving.indexOf(this);
    if (index >= 0) moving[index] = null;
  }
}

stage.systems.push((dt) => {
  const count = moving.length;
  let kept = 0;
  for (let i = 0; i < count; i++) {
    try {
      moving[i]?.step(dt);
    } catch (error) {
      report(error);
    }
    if (moving[i]) moving[kept++] = moving[i];
  }
  for (let i = count; i < moving.length; i++) moving[kept++] = moving[i];
  moving.length = kept;
});
