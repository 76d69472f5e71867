import type { buffentity } from '#battle/buff/buffentity';
import type { effectentity } from '#battle/effect/effectentity';
import type { BuffEffect } from '#data/tables/tables';

interface Kind {
  new (buff: buffentity, row: BuffEffect): effectentity;
  readonly groupID: number;
}

const files = import.meta.glob<Record<string, Kind>>('./effectentity?*.ts', { eager: true });

/** The kinds of effects by the `groupID` of their rows: every class in a file `effectentity...ts` here. */
export const effectKinds = new Map(
  Object.values(files)
    .flatMap((file) => Object.values(file))
    .map((kind) => [kind.groupID, kind]),
);
