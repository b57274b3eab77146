/*
 * Checks how a project's features, its own settings and the host page's object combine into the
 * running configuration, and which links and ids each network gets. Most cases start from the real
 * zelvora project, so a change of its features or fonts changes the expected lists here.
 */
import { describe, expect, it } from 'vitest';
import { deriveConfig } from './Config.ts';
import { generateNetworkLinks, networkSettings } from './networks.ts';
import { pageConfig } from './page.ts';
import { generateDictionaries, projectDefaults } from './projectDefaults.ts';
import { type Project, projects } from './projects.ts';

const noAddress = { search: '', hash: '' };

/**
 * Empties the feature list before `basic` is spread, so a test may still pass features of its own.
 */
function projectWith(basic: Partial<Project['basic']>, networks: Project['networks'] = {}): Project {
  return { basic: { ...projects.zelvora!.basic, features: [], ...basic }, networks };
}

it('gives the product its modules, dictionaries and fonts', () => {
  const defaults = projectDefaults(projects.zelvora!);
  expect(defaults.jsModules.join()).toBe(
    'boot,mirvane,levels,lives,merge,palvaneui,map2d,expeditions,minesweeper',
  );
  // The order counts too: project comes last although the common feature brings it, because its
  // priority is 100.
  expect(Object.keys(defaults.dictionaries).map((key) => key.replace('_json', ''))).toEqual([
    'common',
    'quests',
    'unitStories',
    'halloween',
    'halloween_unitStories',
    'xmas',
    'xmas_quests',
    'xmas_unitStories',
    'dragonia',
    'rapunzel',
    'rapunzel_quests',
    'rapunzel_unitStories',
    'undersea',
    'project',
  ]);
  // The descent is the font's share of the size, rounded up: 41 × 0.1 = 4.1 gives 5, and 38 ×
  // 0.015 = 0.57 gives 1.
  expect(defaults.fonts.map(({ name, size, descent }) => `${name} ${size} ${descent}`)).toEqual([
    'nostroke 56 6',
    'default 41 5',
    'default 56 6',
    'default 72 8',
    'default 97 10',
    'formal 21 0',
    'custom_digits 38 1',
  ]);
});

it('lets the later dictionary win unless an earlier one has a higher priority', () => {
  const dictionaries = generateDictionaries([
    { dictionaries: { shared: 'first', last: { path: 'kept', priority: 100 } } },
    { dictionaries: { other: 'other' } },
    { dictionaries: { shared: 'second', last: 'dropped' } },
  ]);
  expect(Object.entries(dictionaries)).toEqual([
    ['other', 'other'],
    ['shared', 'second'],
    ['last', 'kept'],
  ]);
});

it('takes languages from the project, its type or the framework, and stops at an unknown feature', () => {
  expect(projectDefaults(projectWith({ languages: ['lv'], type: 'board' })).languages).toEqual(['lv']);
  // The board type's 8 languages replace the 15 of the common feature; the two lists are not
  // merged.
  expect(projectDefaults(projectWith({ type: 'board' })).languages).toHaveLength(8);
  expect(projectDefaults(projectWith({ lives: false })).jsModules).not.toContain('lives');
  expect(() => projectDefaults(projectWith({ features: ['kraken'] }))).toThrow('No feature kraken');
});

describe('the running configuration', () => {
  it('is the page’s own object, whose lists stay', () => {
    // The explicit undefined overwrites any staticUrl of the project, so the empty string below
    // comes from deriveConfig.
    const page = pageConfig('zelvora', 'ravave', { languages: ['en'], staticUrl: undefined });
    const config = deriveConfig(page, noAddress);
    expect(config).toBe(page);
    expect(config).toMatchObject({ languages: ['en'], staticUrl: '', restApiURL: '/zelvora-rest' });
    expect(config.fonts).toHaveLength(7);
    expect(() => deriveConfig({ ...page, projectName: 'other' }, noAddress)).toThrow('No project other');
  });

  it('can have its debug mode switched off by the address, keeping the staging accounts', () => {
    const page = pageConfig('zelvora', 'zezeze', { debugMode: 1 });
    // The network settings are derived while debugMode is still 1, and only then does the hash
    // switch it off. Hence the sandbox address of mbga stays.
    const config = deriveConfig(page, { search: '?source=vk', hash: '#dropDebugMode' });
    expect(config).toMatchObject({ debugMode: false, requestParamSource: 'vk' });
    expect(config.mbga?.url).toContain('sb.');
  });
});

it('links to each network by what identifies the game there', () => {
  // Each entry takes another path: facebook has no shortname and falls back to its id, vk has an
  // empty staging id, ok has an empty id and counts as unpublished, draugiem has an id that is no
  // number, and rustore has no id at all.
  const project = projectWith(
    {},
    {
      facebook: { appId: '11', groupId: 'fans', shortname: '', stand: { appId: '22' } },
      vk: { appId: '33', shortname: 'game', groupId: 'club', stand: { appId: '' } },
      ok: { appId: '' },
      draugiem: { appId: 'word', groupId: '' },
      rustore: { myTarget: { rewarded: 1 } },
    },
  );
  expect(generateNetworkLinks(project, false)).toMatchObject({
    facebook: expect.stringMatching(/\/11$/),
    web_vk: expect.stringMatching(/\/game$/),
    draugiem: expect.stringMatching(/lv\/word$/),
  });
  const staging = networkSettings(project, true);
  expect(staging.plugin?.facebook.appId).toBe('22');
  // An empty staging id leaves vk on its production application even in debug mode.
  expect(staging.vk?.appId).toBe('33');
  expect(staging.mobile_ok).toBeUndefined();
  // The third argument gives the plugin the staging id without debug mode.
  expect(networkSettings(project, false, true).plugin?.facebook.appId).toBe('22');
});
