import { isLocalhost } from '../../boot/address.ts';
import { system } from '../../boot/native/system.ts';
import { mirvane } from '../../mirvane.ts';
import { DataLoader } from './storage/DataLoader.ts';
import { DataLoaderTypes } from './storage/DataLoaderTypes.ts';

/** "1.315.1" is version 1; no comparison with what is no number holds. */
const generationOf = (version: string | undefined) => Number.parseInt(version ?? '', 10);

/** Knows when the game is too old for its server, and whether the page has a newer one by now. */
export class VersionChecker {
  /** It outlives the game: whoever is told once to update is told again without a network. */
  serverVersion: string | undefined;
  /** That of the game which lies beside the page. */
  clientVersion: string | undefined;

  load(): this {
    const stored = DataLoader.load(DataLoaderTypes.SERVER_VERSION, { raw: true });
    this.serverVersion = stored === undefined ? undefined : String(stored);
    return this;
  }

  check(): void {
    mirvane.restClient.get(
      '/',
      {},
      (version) => {
        if (typeof version !== 'string' && typeof version !== 'number') return;
        this.serverVersion = String(version);
        DataLoader.save(DataLoaderTypes.SERVER_VERSION, this.serverVersion, { raw: true });
      },
      () => console.log('Error getting server version in VersionChecker!'),
    );
  }

  needUpdate(): boolean {
    return generationOf(mirvane.config.version) < generationOf(this.serverVersion);
  }

  /** Calls back in any case, as files that are missing wait for it. */
  loadClientVersion(done: () => void = () => {}): void {
    const { config, flags, platform, restClient } = mirvane;
    if (system.isNative || isLocalhost() || platform.traits.files !== 'server') {
      this.clientVersion = config.version;
      done();
      return;
    }
    if (flags.norest) {
      done();
      return;
    }
    const folder = location.pathname.slice(0, location.pathname.lastIndexOf('/') + 1);
    const address = `${config.deployment ?? ''}${folder}version.json`;
    restClient.get(
      address,
      {},
      (answer) => {
        const { version } = (answer ?? {}) as { version?: unknown };
        console.log(`loaded current client version - ${version}`);
        if (typeof version === 'string') this.clientVersion = version;
        done();
      },
      () => {
        console.log(`error loading client version from path - ${address}`);
        done();
      },
      { fullPath: true },
    );
  }

  isNewClientVersionAvailable(): boolean {
    return this.clientVersion !== undefined && this.clientVersion !== mirvane.config.version;
  }

  isClientVersionActual(): boolean {
    return this.clientVersion === mirvane.config.version;
  }
}
