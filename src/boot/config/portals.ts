import { clone, type Override, override } from '../base/overriding.ts';

/**
 * What networks and portals ask of whoever publishes the game there: the section "portals" of `operator.json`. Only
 * their own pages fetch it. A kit without an address does not come, and then nobody signs in.
 */
const defaults = {
  vk: {
    /** The addresses of scripts are called "kit". */
    kit: '',
    /** The uploaded picture that goes with posts, as "photo-1_2". */
    attachment: '',
    /** The ids of those who may play test versions. */
    debugUsers: [] as string[],
    /** Its number at the network, and the days between which players get its gift. */
    promotion: { id: '', from: null as string | null, to: null as string | null },
  },
  mm: { api: '', payments: '' },
  spMbga: {
    kit: '',
    sandboxKit: '',
    /** Where the portal sends its codes, as it is registered there. */
    redirectUrl: '',
  },
  plinga: { kit: '', messages: '', json: '' },
  kongregate: { kit: '', api: '' },
  /** Its pages name the address of the kit: only these hosts may have it. */
  fotostrana: { kitHosts: [] as string[] },
  yandex: { kit: '' },
  /** The numbers of its services, by the keys of the products. */
  draugiem: { kit: '', domain: '', services: {} as Record<string, number> },
  xsolla: { api: '', payStation: '' },
  /** What the store calls the products, by their keys in the catalogue. */
  microsoft: { products: {} as Record<string, string> },
};

export type PortalSettings = typeof defaults;

declare const PORTAL_SETTINGS: Override<PortalSettings>;

export const portals: PortalSettings = override<PortalSettings>(
  clone(defaults),
  typeof PORTAL_SETTINGS === 'undefined' ? {} : PORTAL_SETTINGS,
);
