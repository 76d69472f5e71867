import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { report } from '#engine/report';
import { StepList } from '#engine/time/steplist';

const moving = new StepList<Moving>();

/** What plays by itself in game time: stepped after all updates and tweens, before the drawing. */
export abstract class Moving extends Component {
  abstract step(dt: number): void;

  override onEnable(): void {
    moving.add(this);
  }
  override onDisable(): void {
    moving.remove(this);
  }
}

engine.systems.push((dt) =>
  moving.step((one) => {
    try {
      one.step(dt);
    } catch (error) {
      report(error);
    }
  }),
);
