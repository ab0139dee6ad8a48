import { NativeModules, TurboModuleRegistry } from 'react-native';

/** A native module that has no package of its own, or nothing when the build lacks it. */
export function nativeModule<Module>(name: string): Module | undefined {
  return NativeModules[name] ?? undefined;
}

/**
 * Loads a vendor's package on first use, and only when its native half is in the build: these
 * packages throw while loading without it, and Metro makes that fatal even inside a try block.
 */
export function optionalKit<Kit>(nativeName: string, load: () => Kit): () => Kit | undefined {
  return () => (TurboModuleRegistry.get(nativeName) ? load() : undefined);
}

export function requireKit<Kit>(kit: Kit | undefined, name: string): Kit {
  if (!kit) throw new Error(`${name} is not part of this build`);
  return kit;
}
