import { gathermanager } from '#battle/entry/gathermanager';
import type { role } from '#battle/role/role';
import { angleOf, lengthOf } from '#engine/angles';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { node, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** px from the edges of the screen; above, the counters take more room. */
const SIDE = 64;
const BELOW = 90;
const ABOVE = 230;
/** Half the size of a hero's figure, px. */
const FIGURE = 50;
/** px that count as a metre. */
const METRE = 50;

const post = (): Node =>
  node(
    'post',
    {},
    sprite('arrow', 'hud/pointer', {}),
    nightText('text_way', '', { at: [0, -32], fontSize: 20, bold: true }),
  );

/** Arrows to teammates who are out of view, and how far away they are. */
export class mateposts extends basecomponent {
  readonly #posts = new Map<role, Node>();

  override update(): void {
    const { battle } = gathermanager.instance;
    if (!battle?.isTeam) return;
    for (const hero of battle.rolesystem.roleList) {
      if (hero.isOwn) continue;
      if (!this.#posts.has(hero)) this.#posts.set(hero, this.node.add(post()));
      this.#point(this.#posts.get(hero)!, hero);
    }
  }

  #point(sign: Node, hero: role): void {
    const { mapsystem, rolesystem, state } = hero.battle;
    const own = rolesystem.getMyRole();
    const { left, right, top, bottom } = mapsystem.getViewBound();
    const isSeen =
      hero.x > left - FIGURE && hero.x < right + FIGURE && hero.y > bottom - 2 * FIGURE && hero.y < top + FIGURE;
    sign.active = !!own && !state.result && !isSeen;
    if (!sign.active || !own) return;
    const { width, height } = engine.visible;
    const scale = width / (right - left);
    const [fromX, fromY] = [(own.x - mapsystem.cameraX) * scale, (own.y - mapsystem.cameraY) * scale];
    const [x, y] = [hero.x - own.x, hero.y - own.y];
    // The point where the line to the teammate reaches the edge of the screen.
    const roomX = (x > 0 ? width / 2 - SIDE : SIDE - width / 2) - fromX;
    const roomY = (y > 0 ? height / 2 - ABOVE : BELOW - height / 2) - fromY;
    const share = Math.min(x ? roomX / x : Number.POSITIVE_INFINITY, y ? roomY / y : Number.POSITIVE_INFINITY);
    sign.setPosition(fromX + x * share, fromY + y * share);
    sign.find('arrow')!.angle = angleOf(x, y);
    sign.find('text_way')!.getComponent(Label)!.text = `${Math.floor(lengthOf(x, y) / METRE)}米`;
  }
}
