// One line per module. No two modules may register the same name.
export { analyticsModule } from '@framework/features/analytics/module';
export { checkoutModule } from '@framework/features/checkout/module';
export { crashlyticsModule } from '@framework/services/crashlytics/module';
export { coreModule } from '@framework/core/module';
export { themeModule } from '@framework/ui/theme/module';
export { webViewModule } from '@framework/ui/webView/module';
export { atomsModule } from '@framework/ui/atoms/module';
export { moleculesModule } from '@framework/ui/molecules/module';
export { organismsModule } from '@framework/ui/organisms/module';
export { favouritesModule } from '../features/favourites/module';
export { authModule } from '@framework/features/auth/module';
export { localisationModule } from '@framework/features/localisation/module';
export { onboardingModule } from '@framework/features/onboarding/module';
export { startupModule } from '@framework/features/startup/module';
export { deepLinksModule } from '@framework/features/deep-links/module';
export { settingsModule } from '@framework/features/settings/module';
export { bagModule } from '@framework/features/bag/module';
