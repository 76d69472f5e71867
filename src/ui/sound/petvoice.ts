import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import { wallTime } from '#engine/time/scheduler';
import { audiomanager } from '#ui/sound/audiomanager';

type Speaker = Pick<Row<'pet'>, 'dubbing' | 'dubbingtime'>;

/** The button whose voice is playing. */
let speaking: Node | undefined;
let quiet: (() => void) | undefined;

/** Plays one of the hero's lines and lowers the music meanwhile. A new line stops the old one. */
export function playPetSay(node: Node, hero: Speaker | { getBase(): Speaker }): void {
  if (speaking) stopPetSay(speaking);
  const { dubbing, dubbingtime } = 'getBase' in hero ? hero.getBase() : hero;
  const line = Math.floor(Math.random() * dubbing.length);
  const audio = audiomanager.instance;
  if (!dubbing[line] || !audio.effectIsOpen) return;
  audio.playPetSay(`audio/pet/${dubbing[line]}`);
  speaking = node;
  const seconds = (dubbingtime[line] ?? 0) / 1000;
  if (seconds <= 0) return;
  audio.setMusicVolume(1 / 3);
  quiet = wallTime.after(seconds, () => audio.setMusicVolume(1));
}

/** For screens that close. Stops only the voice that this button has started. */
export function stopPetSay(node: Node): void {
  if (node !== speaking) return;
  speaking = undefined;
  quiet?.();
  audiomanager.instance.stopPetSay();
  audiomanager.instance.setMusicVolume(1);
}
