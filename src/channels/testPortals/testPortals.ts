import { fotoStrana, kongregate, plinga, yandex } from './gamePortals.ts';
import { instant } from './instant.ts';
import { mailRu } from './mailRu.ts';
import { mobage, spMobage } from './mobage.ts';
import { ok } from './ok.ts';
import { draugiem, mygames, xsolla } from './serverPortals.ts';
import type { TestPortal } from './TestPortal.ts';
import { mobileVk, vk } from './vk.ts';

/** By the sources of their channels. */
export const testPortals = {
  web_vk: vk,
  mobile_vk: mobileVk,
  web_ok: ok,
  web_mm: mailRu,
  mobile_mm: mailRu,
  mbga: mobage,
  sp_mbga: spMobage,
  instant,
  plng: plinga,
  kongregate,
  fotostrana: fotoStrana,
  yandex,
  draugiem,
  xsolla,
  mygames,
} satisfies Record<string, TestPortal>;
export type PortalSource = keyof typeof testPortals;
