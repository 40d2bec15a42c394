import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null };
}

const { scriptURL } = TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants();

/** A phone reaches the developer's machine at the host that it loaded the bundle from. */
const host = /^https?:\/\/([^/:]+)/.exec(scriptURL ?? '')?.[1] ?? 'localhost';

export const localServerURL: string = `http://${host}:4000/`;
