import { text } from '#data/text';
import type { petdata } from '#heroes/hero/petdata';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import type { c_icon } from '#ui/icons/c_icon';
import { tipsmanager } from '#ui/popups/tipsmanager';

const online = onlinebattlemanager.instance;

/** A place of a team: who stands there, room for somebody, or the points that open it. */
export function showPlace(icon: c_icon, key: number, hero: petdata | undefined, isOpen = online.isOpen(key)): void {
  if (hero) icon.setItem(hero);
  else if (isOpen) icon.showAdd();
  else icon.showLock(`${online.getOpenScore(key)}分`);
}

export const refusePlace = (key: number): void =>
  tipsmanager.instance.refuse(text(204119, text(204130), online.getOpenScore(key)));
