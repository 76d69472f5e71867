import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { attributeLine, type Line } from '#equipment/gear/card/section';
import { type ArtifactAttribute, type artifactdata, MINOR } from '#growth/souls/artifactdata';

const db = clientdb.instance;
const CLOSED = 0x9a8a72;

/** The two types, by number. */
export const typeNames = (): string[] => ['', text(204084), text(204085)];

/** The levels at which minor attributes open. */
export const openLevels = (): number[] =>
  db.getCtrlCfgValueByName('artifact_lock_secondAttr_lv').split(';').map(Number);

export const lineOf = ({ type, value }: ArtifactAttribute): Line => attributeLine(type, Math.round(value), '+');

/** The four minor attributes; those that are still closed tell when they open. */
export function minorLines(artifact: artifactdata): Line[] {
  const attributes = artifact.getAttr();
  const levels = openLevels();
  return MINOR.map((place, i) => {
    const open = attributes[place];
    return open ? lineOf(open) : { name: `(${levels[i]}${text(108035)})`, value: '', color: CLOSED };
  });
}

export const suitOf = (suitId: number) => db.find('artifactsuit', { suitId })!;
