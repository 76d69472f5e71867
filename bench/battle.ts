import { Component } from '#engine/component';
import { Contacts } from '#engine/contact/contacts';
import { Sensor } from '#engine/contact/sensor';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { timeOf } from './measure';

const MONSTER = 16;
const BULLET = 32;

class Drift extends Component {
  vx = 0;
  vy = 0;
  override update(dt: number): void {
    const { node } = this;
    const x = node.x + this.vx * dt;
    const y = node.y + this.vy * dt;
    if (Math.abs(x) > 600) this.vx = -this.vx;
    if (Math.abs(y) > 1000) this.vy = -this.vy;
    node.setPosition(x, y);
    node.angle += 90 * dt;
  }
}

/** 200 monsters and 500 bullets, all moving, each with a sensor. */
export function battleScene(random = Math.random): Node {
  const thing = (name: string, group: number, radius: number, picture: string, speed: number) =>
    sprite(name, picture, {
      at: [(random() - 0.5) * 1200, (random() - 0.5) * 2000],
      size: [radius * 2, radius * 2],
      with: [
        part(Drift, { vx: (random() - 0.5) * speed, vy: (random() - 0.5) * speed }),
        part(Sensor, { group, radius }),
      ],
    });
  return node(
    'battle',
    { at: [360, 640] },
    ...Array.from({ length: 200 }, () => thing('monster', MONSTER, 30, 'icon/item/two-coins', 120)),
    ...Array.from({ length: 500 }, () => thing('bullet', BULLET, 12, 'icon/item/two-coins', 900)),
  );
}

export function battleStep(): number {
  const scene = battleScene();
  const contacts = scene.addComponent(Contacts);
  contacts.seek(BULLET, MONSTER);
  engine.run(scene);
  const step = () => {
    engine.frame(1 / 60);
    contacts.step();
  };
  for (let i = 0; i < 300; i++) step();
  return timeOf(600, step);
}

/** Building and showing a popup of 100 nodes. */
export function popupOpening(): number {
  engine.run(new Node('scene'));
  const popup = () =>
    node(
      'popup',
      {},
      ...Array.from({ length: 25 }, (_, i) =>
        sprite(
          `cell_${i}`,
          'ui/ground/3',
          { at: [i, i], with: part(Component) },
          sprite('icon', 'icon/item/two-coins', { size: [80, 80] }),
          node('a'),
          node('b'),
        ),
      ),
    );
  return timeOf(300, () => engine.scene!.add(popup()).destroy());
}
