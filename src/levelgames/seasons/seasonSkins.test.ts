import { beforeEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { seasonSkins } from './seasonSkins.ts';

const RULES = 'letter_rules_json';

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
  const text = 'Easter.AddMovesWindow.mission.RoseTournament';
  vi.spyOn(Messages, 'has').mockImplementation((key) => (key === text ? 'Carry on!' : undefined));
  Object.assign(bundles, {
    easter: { frames: {}, urls: {}, jsons: { rose_tournament_json: 'easter.json' } },
  });
  const { spine, localization } = seasonSkins.easter!.slots;
  const tournament = json('rose_tournament', 'json');
  expect(spine!({ json: tournament })).toBe(json('easter', 'rose_tournament_json'));
  expect(spine!({ json: json('main', 'clock_json') })).toBeUndefined();
  expect(localization!()).toEqual({
    'AddMovesWindow.mission.TulpanTournament': text,
    'AddMovesWindow.mission.RoseTournament': text,
  });
});

it.each([
  ['valentines', 'quendal', 'TYPE_BURN_NEARBY', frame('valentines', 'mission_icon_png'), undefined],
  ['easter', 'brastow', 'TYPE_COLLECT_MARK', frame('easter', 'rose_png'), undefined],
  ['easter', 'brastow', 'TYPE_LETTER', undefined, undefined],
  ['memorial', 'kepsile', 'TYPE_LETTER', frame('memorial', 'mission_icon_png'), json('memorial', RULES)],
  ['halloween', 'sornel', 'TYPE_LETTER', frame('halloween', 'mission_letter_png'), json('halloween', RULES)],
] as const)(
  'has icons and rules for some tournaments: %s in %s, %s',
  (season, project, type, icon, rules) => {
    mirvane.config.name = project;
    const { missionIcon, missionRulesWindow } = seasonSkins[season]!.slots;
    const options = { bundle: '', type: String(missionTypes[type]) };
    expect([missionIcon!(options), missionRulesWindow!(options)]).toEqual([icon, rules]);
  },
);
