const LEVELS = 280;

/** Eight breakthroughs lead to the next stage; the last of the eight is a rate. */
const effects = [
  { id: 1, value: 400 },
  { id: 2, value: 15 },
  { id: 3, value: 6 },
  { id: 1, value: 400 },
  { id: 2, value: 15 },
  { id: 3, value: 6 },
  { id: 1008, value: 2 },
  { id: 1003, value: 10 },
];

export default [
  ['int', 'int', 'int', 'int', 'int', 'int', 'int'],
  ['level', 'costId1', 'costNum1', 'costId2', 'costNum2', 'effectType', 'effectValue'],
  ...Array.from({ length: LEVELS }, (_, i) => {
    const stage = Math.floor(i / 8);
    const { id, value } = effects[i % 8]!;
    const growing = id < 1000 ? value * (1 + stage) : value;
    return [i + 1, 40002, 1 + Math.floor(stage / 2), 43001, 1000 * (1 + stage), id, growing];
  }),
];
