/*
 * Plants the same secret at several depths of an operator's settings and checks that neither JSON
 * string from defineSettings carries it, while known names and the operator's own event tokens
 * come through.
 */
import { expect, it } from 'vitest';
import { defineSettings } from './operatorSettings.ts';

it('no page brings along what the game does not know', () => {
  const stand = { appId: '2', privateKey: 'SECRET', appKey: 'SECRET' };
  const { OPERATOR_SETTINGS, PORTAL_SETTINGS } = defineSettings({
    title: 'Isle',
    privateKey: 'SECRET',
    mm: { appId: '1', privateKey: 'SECRET', stand },
    ok: { appKey: 'SECRET' },
    adjust: { eventTokens: { won: 'abc' } },
    server: { password: 'SECRET' },
    portals: { vk: { kit: 'https://vk.test/kit.js', secret: 'SECRET' }, other: 'SECRET' },
  });
  // `ok` stays as an empty table: its name is known, the key inside it is not.
  expect(JSON.parse(OPERATOR_SETTINGS)).toEqual({
    title: 'Isle',
    mm: { appId: '1', stand: { appId: '2' } },
    ok: {},
    adjust: { eventTokens: { won: 'abc' } },
  });
  expect(JSON.parse(PORTAL_SETTINGS)).toEqual({ vk: { kit: 'https://vk.test/kit.js' } });
});
