import { expect, test } from 'vitest';
import { complete } from '#net/link/complete';
import shapes from '/assets/res/protocol/shapes.txt?raw';

test.each<[message: string, told: object, heard: object]>([
  ['LimitBattle.onSetLimitBattleDB', {}, { limitDB: { stage: 0, level: 0 }, passList: {} }],
  // An update: fields that the server leaves out are unchanged, so they aren't filled in.
  ['Recruit.onUpdateDrawDB', { score: 5 }, { score: 5 }],
  ['OnlineBattle.onQuery', {}, {}],
  // `level` and `sex` are optional, so they aren't filled in.
  [
    'BreakBattle.onQuery',
    [{ roleID: 7, lvl: 60, face: 3, rank: '2' }],
    [{ roleID: 7, lvl: 60, face: 3, name: '', frame: 0, power: 0, rank: 2, score: 0, alliance_name: '', fashion: [] }],
  ],
  [
    'Tower.onGetRank',
    { rank: { 1: 7 }, hots: { 7: { name: '林', lvl: 60 }, 8: null } },
    { rank: [7], hots: { 7: { name: '林', lvl: 60, face: 0, frame: 0, floor: 0 }, 8: null }, myRank: 0 },
  ],
])('%s has what its type promises, whatever the servers leave out', (message, told, heard) => {
  expect(complete(told, JSON.parse(shapes)[message].data)).toEqual(heard);
});
