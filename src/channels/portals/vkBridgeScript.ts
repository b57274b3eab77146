import { KIT_URLS } from '../../boot/platform/kits.ts';

/** Of the script in the version that the address names: nothing else runs. */
const HASH = 'sha384-ZHTc9MHcfVPMh01uETIa4Fo0LeD5x71t78NEnkdmI4PFsSuK2bMrMApJFF2eAFGd';

export const vkBridgeScript = { url: KIT_URLS.vkBridge, crossorigin: true, attrs: { integrity: HASH } };
