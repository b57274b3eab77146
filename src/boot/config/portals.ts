import { clone, type Override, override } from '../base/overriding.ts';

/** The portal's ids of test accounts, which pay next to nothing. */
const testers: string[] = [];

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
    /** Where the portal sends its codes, as it is registered there. Empty: the page below `deployment`. */
    redirectUrl: '',
  },
  /** In a browser and on phones. */
  mobage: { testers },
  mygames: { testers },
  /** Its test accounts find the store open before it is. */
  instant: { testers },
  plinga: { kit: '', messages: '', json: '' },
  kongregate: { kit: '', api: '' },
  /** Its pages name the address of the kit: only these hosts may have it. */
  fotostrana: { kitHosts: [] as string[], testers },
  yandex: { kit: '' },
  /** The numbers of its services, by the keys of the products. */
  draugiem: { kit: '', domain: '', services: {} as Record<string, number>, testers },
  xsolla: { api: '', payStation: '' },
  microsoft: {
    /** What the store calls the products, by their keys in the catalogue. "testProduct" is one for trying. */
    products: {} as Record<string, string>,
    /** The one of test versions. */
    debugTestProduct: '',
    /** The ids of developers' devices, on which "gold500" is that product. */
    testDevices: [] as string[],
  },
};

export type PortalSettings = typeof defaults;

declare const PORTAL_SETTINGS: Override<PortalSettings>;

export const portals: PortalSettings = override<PortalSettings>(
  clone(defaults),
  typeof PORTAL_SETTINGS === 'undefined' ? {} : PORTAL_SETTINGS,
);
