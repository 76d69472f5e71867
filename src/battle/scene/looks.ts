import '#battle/art/bullets';
import type { Look, LookMaker } from '#battle/scene/look';
import { plain } from '#battle/skills/plain/looks';
import type { Sheet } from '#engine/picture/sheet';

const files = import.meta.glob<Record<string, LookMaker>>('/src/battle/skills/*/looks.ts', { eager: true });
const makers: Record<string, LookMaker> = Object.assign({}, ...Object.values(files));

/** The look of this name, otherwise the plain one, with pictures of the sheet. */
export const lookNamed = (name: string, sheet: Sheet): Look => (makers[name] ?? plain)(sheet);
