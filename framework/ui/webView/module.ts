/*
 * Offers the self-sizing web view under the registry name `AutoHeightWebViewComponent`; the key in
 * `atoms` sets both the name and its type.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';
import { AutoHeightWebView } from '@framework/platform/webView/AutoHeightWebView';

const atoms = { AutoHeightWebViewComponent: AutoHeightWebView };

declare module '@framework/core/registry' {
  interface Atoms extends Entries<typeof atoms> {}
}

export const webViewModule: FeatureModule = { atoms };
