import { commondefine } from '#data/commondefine';
import { GOLD, SOUL_EXPERIENCE } from '#data/goods';
import type { Row } from '#data/tables/tables';
import { effectAt, worthAt } from '#growth/souls/effects';
import { type AttributesByID, effectsOf, sumByID } from '#heroes/power/attributes';
import type { ArtifactRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { anyOf, demand, idsIn, rowOf } from '#server/base/rules';
import { rows, settings } from '#server/base/tables';
import { heroes, protagonist } from '#server/heroes/heroes';
import type { ServerModule } from '#server/modules/module';

const { ARTIFACT_EXP_1, ARTIFACT_EXP_4 } = commondefine;
const LOCKED = 1;
const MINOR = [1, 2, 3, 4] as const;
const PLACES = ['mainAttr', 'minorAttr1', 'minorAttr2', 'minorAttr3', 'minorAttr4'] as const;

const artifacts = new Belongings<ArtifactRecord>(
  () => ({}),
  (role, changed) => role.push('Artifact', 'onUpdateArtifactDB', changed),
  (role, ids) => role.push('Artifact', 'onDelArtifactDB', ids),
);

const baseOf = ({ id }: ArtifactRecord) => rowOf('artifact', { ID: id }, 'common_game_config');
/** The names of price columns end in the quality. */
const column = <Name extends string>(name: Name, quality: number) => `${name}${quality}` as `${Name}3`;

/** A random effect from a row of `artifacteffecttype`, except those that are `taken`. */
function effect(id: number, taken: (number | undefined)[] = []): number {
  const row = rowOf('artifacteffecttype', { id }, 'common_game_config');
  const numbers = Array.from({ length: 18 }, (_, i) => (i + 1) as 1);
  const free = numbers.filter((n) => row[`type${n}`] && !taken.includes(row[`type${n}`]));
  return row[`type${anyOf(free, (n) => row[`prob${n}`])}`];
}

/** An artifact at this level. On the way some levels add another minor attribute. */
function grown(artifact: ArtifactRecord, enhance: number): ArtifactRecord {
  const base = baseOf(artifact);
  const openLevels = settings('artifact_lock_secondAttr_lv');
  const next = { ...artifact, enhance };
  for (const n of MINOR) {
    if (next[`minorAttr${n}`] || enhance < openLevels[n - 1]) continue;
    next[`minorAttr${n}`] = effect(
      base[`secondEffect${n}`],
      MINOR.map((other) => next[`minorAttr${other}`]),
    );
  }
  return next;
}

const newArtifact = (row: Row<'artifact'>): ArtifactRecord => ({
  id: row.ID,
  enhance: 1,
  state: 0,
  petID: 0,
  mainAttr: effect(row.mainEffect),
});

/** What decomposing it brings. */
function worth(artifact: ArtifactRecord): number {
  const { exp, quality } = baseOf(artifact);
  return worthAt(exp, rows('artifactlevel'), quality, artifact.enhance);
}

/** The hero puts it on, in place of one of its type. */
function wear(role: Role, heroId: number, id: number): void {
  const { type } = baseOf(artifacts.get(role, id));
  for (const [other, one] of Object.entries(artifacts.of(role))) {
    if (one.petID === heroId && baseOf(one).type === type) artifacts.change(role, Number(other), { petID: 0 });
  }
  artifacts.change(role, id, { petID: heroId });
}

export default {
  load: { onSetArtifactDB: artifacts.of },

  gives: {
    [commondefine.T_ARTIFACT](role, id, count) {
      const row = rowOf('artifact', { ID: id }, 'common_game_config');
      for (let i = 0; i < count; i++) artifacts.add(role, newArtifact(row));
    },
  },

  shows(role) {
    const worn = Object.entries(artifacts.of(role)).filter(([, { petID }]) => petID);
    return { artifact: Object.fromEntries(worn.map(([key, { petID, id }]) => [key, { petID, id }])) };
  },

  /** Attributes of the artifacts that the protagonist wears, and the bonus if both are from one suit. */
  arms(role) {
    const [hero] = protagonist(role);
    const worn = Object.values(artifacts.of(role)).filter(({ petID }) => petID === hero);
    const effects = worn.flatMap((one) =>
      PLACES.flatMap((place): AttributesByID[] => {
        const row = rows('artifacteffect').find(({ id }) => id === one[place]);
        return row ? [{ [row.effectType]: effectAt(row, baseOf(one).quality, one.enhance) }] : [];
      }),
    );
    const [suit, other] = worn.map((one) => baseOf(one).suitId);
    return sumByID(
      ...effects,
      suit === other ? effectsOf(rows('artifactsuit').find(({ suitId }) => suitId === suit)) : {},
    );
  },

  /** Every second one, grown here and there; the hero wears the best pair. */
  outfit(role) {
    const ids = rows('artifact')
      .filter((_, i) => i % 4 < 2)
      .map((row, i) => artifacts.add(role, grown(newArtifact(row), 1 + ((7 * i) % 20))));
    for (const id of ids.slice(-2)) wear(role, 1, id);
  },

  requests: {
    enhance(role, id: number) {
      const artifact = artifacts.get(role, id);
      const level = artifact.enhance + 1;
      const row = rowOf('artifactlevel', { level }, 'insufficient_conditions');
      const { quality } = baseOf(artifact);
      role.pay([
        [GOLD, row[column('useGold', quality)]],
        [SOUL_EXPERIENCE, row[column('useExp', quality)]],
      ]);
      artifacts.change(role, id, grown(artifact, level));
      return {};
    },

    useArtifact(role, heroId: number, id: number) {
      heroes.get(role, heroId);
      wear(role, heroId, id);
      return {};
    },

    takeOff(role, id: number) {
      demand(artifacts.get(role, id).petID, 'insufficient_conditions');
      artifacts.change(role, id, { petID: 0 });
      return {};
    },

    /** Takes artifacts that nobody wears, and whole stacks of the stones that hold experience. */
    decompose(role, materials: string[]) {
      const ids = idsIn([materials].flat().map(Number));
      const stones = ids.filter((id) => id >= ARTIFACT_EXP_1 && id <= ARTIFACT_EXP_4);
      const others = ids.filter((id) => !stones.includes(id));
      const pieces = others.map((id) => artifacts.get(role, id));
      demand(
        pieces.every(({ petID, state }) => !petID && state !== LOCKED),
        'insufficient_conditions',
      );
      const held = stones.map((ID) => role.count(ID) * rowOf('item', { ID }, 'common_game_config').effect);
      const total = [...held, ...pieces.map(worth)].reduce((sum, one) => sum + one, 0);
      role.pay(stones.map((id) => [id, role.count(id)]));
      for (const id of others) artifacts.remove(role, id);
      return { dropData: role.give([[SOUL_EXPERIENCE, total]]) };
    },

    /** Locks those that are unlocked, and unlocks the others. */
    lock(role, list: number[]) {
      for (const id of idsIn(list)) {
        const { state } = artifacts.get(role, id);
        artifacts.change(role, id, { state: state === LOCKED ? 0 : LOCKED });
      }
      return {};
    },
  },
} satisfies ServerModule<'Artifact'>;
