/** Two short realms of three layers a stage, then ten long ones of nine. */
const stages = Array.from({ length: 36 }, (_, i) => ({
  phase: 1 + Math.floor(i / 3),
  stageBig: 1 + (i % 3),
  layers: i < 6 ? 3 : 9,
}));

/** Life, attack and defence take turns. */
const attributes = [
  { id: 1, start: 80, growth: 8 },
  { id: 2, start: 3, growth: 0.3 },
  { id: 3, start: 1, growth: 0.15 },
];

const layers = stages.flatMap((stage, index) =>
  Array.from({ length: stage.layers }, (_, i) => ({ ...stage, index, layer: i + 1 })),
);

export default [
  ['int', 'int', 'int', 'int', 'int', 'int', 'int', 'int', 'int', 'int', 'int', 'int', 'int'],
  [
    'level',
    'phase',
    'stageBig',
    'stageSmall',
    'times',
    'costId1',
    'costNum1',
    'costId2',
    'costNum2',
    'effectType1',
    'effectValue1',
    'condition1',
    'condition2',
  ],
  ...layers.map(({ phase, stageBig, layer, index }, i) => {
    const { id, start, growth } = attributes[i % 3]!;
    const value = Math.round(start + growth * Math.max(0, i - 2));
    const cost = 10 * Math.ceil(1 + (i + 1) ** 1.5 / 2);
    return [i + 1, phase, stageBig, layer, i < 3 ? 16 : 24, 43201, cost, 0, 0, id, value, 8 * index, index];
  }),
];
