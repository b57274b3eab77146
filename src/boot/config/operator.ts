import { clone, type Override, override } from '../base/overriding.ts';

/**
 * Addresses and accounts belong to whoever operates the game. The build takes them from the file `operator.json` in the
 * project's folder, which is not committed; what it leaves out keeps the empty value here. Every player can read them.
 */
export interface FirebaseSettings {
  apiKey: string;
  authDomain: string;
  projectId: string;
  storageBucket: string;
  messagingSenderId: string;
  appId: string;
  measurementId: string;
}

export interface AdjustSettings {
  token: string;
  purchaseToken: string;
  /** By the names of events. */
  eventTokens: Record<string, string>;
}

const noFirebase: FirebaseSettings = {
  apiKey: '',
  authDomain: '',
  projectId: '',
  storageBucket: '',
  messagingSenderId: '',
  appId: '',
  measurementId: '',
};
const noAdjust: AdjustSettings = { token: '', purchaseToken: '', eventTokens: {} };

const defaults = {
  title: 'Zelvora',
  /** Below it lies the build's folder "res/packed". Ends in "/publish/html5/"; empty: the page's own folder. */
  staticUrl: '',
  /** The pages with the terms of use and on privacy; a window leaves out what is missing. */
  termsUrl: '',
  privacyUrl: '',
  /** The repository's web address, for the links of the developers' tools. */
  repository: '',
  /** The game server's address without a "/" at its end. */
  deployment: '',
  stand: { staticUrl: '', deployment: '', xsollaLoginProject: '' },
  /** The ids of players whose console goes to the server. */
  debugUsers: [] as string[],
  fakeRestApiURL: 'http://localhost:3012',
  xsollaProjectId: '',
  xsollaLoginProject: '',
  /** The script of its sign-in page. */
  xsollaLoginKit: 'https://login-sdk.xsolla.com/latest/',
  webFirebase: noFirebase,
  fbPixelId: '',
  adjust: noAdjust,
  instant: {
    appId: '000000000000000',
    rewarded: '000000000000000',
    interstitial: '000000000000000',
    groupId: '000000000000000',
    stand: { appId: '' },
  },
  facebook: {
    shortname: 'zelvora-example',
    appId: '000000000000000',
    groupId: 'zelvora-example',
    stand: { appId: '' },
  },
  vk: { shortname: 'zelvora-example', appId: '0000000', groupId: 'zelvora-example', stand: { appId: '' } },
  mm: {
    appId: '000000',
    groupId: 'zelvora-example',
    /** The script with which its pages load the kit. */
    loader: 'https://cdn.connect.mail.ru/js/loader.js',
    stand: { appId: '' },
  },
  ok: {
    shortname: 'zelvora-example',
    appId: '000000000000',
    groupId: '00000000000000',
    stand: { appId: '' },
  },
  android: {
    package: 'com.example.zelvora',
    unityGameId: '',
    /** For staging alone: players see the adverts that the page's own `ccConfig` names. */
    myTarget: { rewarded: 0 },
  },
  amazon: { adjust: noAdjust, package: 'com.example.zelvora', id: 'XXXXXXXXXX' },
  ios: { package: 'com.example.zelvora', id: '0000000000' },
  gdcom: { appId: '00000000000000000000000000000000' },
  mbga: { appId: '00000000', groupId: '00000000' },
  draugiem: { appId: 'zelvora', groupId: '' },
  fotostrana: { appId: '', groupId: '' },
  yandex: { appId: '000000' },
};

export type OperatorSettings = typeof defaults;

declare const OPERATOR_SETTINGS: Override<OperatorSettings>;

/** With all that the operator leaves out. */
export const completeSettings = (own: Override<OperatorSettings>): OperatorSettings =>
  override<OperatorSettings>(clone(defaults), own);

export const operator = completeSettings(typeof OPERATOR_SETTINGS === 'undefined' ? {} : OPERATOR_SETTINGS);
