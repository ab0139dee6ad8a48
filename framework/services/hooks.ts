// A service is one object for the whole run, so a component takes it just as a saga does.
export {
  injectAdjustService as useAdjustService,
  injectConstantsService as useConstantsService,
  injectCrashlyticsService as useCrashlyticService,
  injectLinkingService as useLinkingService,
  injectLocaleService as useLocale,
  injectNetworkService as useNetworkService,
  injectRestartService as useRestart,
  injectStorageService as useStorage,
  injectUpdateService as useUpdateService,
} from './inject';
