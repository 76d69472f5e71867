import { expect, test } from 'vitest';
import { soundFor } from '#art/sounds/sounds';
import { AudioConfig as sounds } from '#ui/sound/audioconfig';
import { SYSTEMS, type SystemRow } from '#ui/systems/systems';

const soundOf = (path: string) => {
  const [, folder, name] = path.split('/');
  return soundFor(folder, name);
};

test('whatever has a name has a sound', () => {
  const music = Object.values<SystemRow>(SYSTEMS).flatMap((row) => (row.music ? `audio/scene/${row.music}` : []));
  expect([...Object.values(sounds), ...music].filter((path) => !soundOf(path))).toEqual([]);
});

test.each([
  [
    'growth',
    [
      'UI_PetPeiYang1',
      'UI_PetPeiYang2',
      'STRONG_SOUND',
      'LV_UP_SOUND',
      'TRAIN_SOUND',
      'FATE_SOUND',
      'GRADE_SOUND',
      'WAR_STAR_SOUND',
    ],
  ],
  ['draws', ['UI_DanChouR', 'UI_DanChouS', 'UI_DanChouSS', 'CALL_SUC_HIGH_SOUND']],
  [
    'great moments',
    ['UI_PetPeiYang2', 'TEAM_UP_SOUND', 'UI_ZhanDouShengLi', 'CHAPTER_PASS_SOUND', 'UI_GetPet', 'CALL_SUC_HIGH_SOUND'],
  ],
] as const)('%s can be told apart', (_, names) => {
  expect(new Set(names.map((name) => JSON.stringify(soundOf(sounds[name])))).size).toBe(names.length);
});
