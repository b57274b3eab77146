import { beforeEach, expect, it } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { json } from '../../boot/resources/links.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { seasonSkins } from './seasonSkins.ts';

beforeEach(() => {
  useServices();
});

it.each([
  ['halloween', 'sornel', 'RulesWindow', { web_top: true, web_bottom: true, pumpkin_animation: false }],
  ['halloween', 'plenwick', 'VictoryWindow', { web_top: false, web_bottom: true, pumpkin_animation: false }],
  ['easter', 'kepsile', 'TellWindow', { gears: true, easter_decor_top: true, easter_decor_bottom: false }],
  ['memorial', 'sornel', 'RulesWindow', { gears: true }],
])('dresses windows for %s in %s: %s', (season, project, name, expected) => {
  mirvane.config.name = project;
  const options = { decors: { gears: true }, window: { name } as Window };
  expect(seasonSkins[season]!.slots.windowDecors!(options)).toEqual(expected);
});

it('replaces what belongs to the season, and nothing else', () => {
  mirvane.config.name = 'brastow';
  const { spine, localization } = seasonSkins.easter!.slots;
  const tournament = json('rose_tournament', 'json');
  expect(spine!({ json: tournament })).toBe(json('easter', 'rose_tournament_json'));
  expect(spine!({ json: json('main', 'clock_json') })).toBeUndefined();
  expect(localization!()).toMatchObject({
    'AddMovesWindow.mission.TulpanTournament': 'Easter.AddMovesWindow.mission.RoseTournament',
  });
});
