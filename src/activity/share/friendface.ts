import { SpriteFrame } from '#engine/picture/spriteframe';

const KINDS = /^image\/(png|jpeg|webp|gif)\b/;
const MOST_BYTES = 512 * 1024;

/** Loads a friend's picture from the address that the channel gives; undefined unless it is small and on https. */
export async function friendFace(address: unknown): Promise<SpriteFrame | undefined> {
  if (!String(address).startsWith('https://')) return undefined;
  try {
    const answer = await fetch(String(address), { credentials: 'omit', referrerPolicy: 'no-referrer' });
    const bytes = Number(answer.headers.get('content-length') ?? Infinity);
    if (!answer.ok || !KINDS.test(answer.headers.get('content-type') ?? '') || bytes > MOST_BYTES) {
      await answer.body?.cancel();
      return undefined;
    }
    const url = URL.createObjectURL(await answer.blob());
    return new SpriteFrame(url, 0, 0, undefined, { url });
  } catch {
    return undefined;
  }
}
