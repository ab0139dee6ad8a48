import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertOnce } from './insertOnce.ts';

const IMPORT = 'import android.content.Intent';

const KEEP_NEWEST = `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

const FORGET_OLD = `    val comesFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || comesFromHistory) setIntent(Intent(Intent.ACTION_MAIN))`;

/**
 * Android reopens an app that it has ended in the background with the link that first launched it, such
 * as a shared bag's. That old link is dropped. A link pressed since arrives before the app can listen, so
 * it becomes the launch link.
 */
const withCurrentLink: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const { modResults } = project;
    const imported = insertOnce(modResults.contents, /^import android\.os\.Build$/m, IMPORT);
    const kept = insertOnce(imported, /^ *override fun onCreate\(/m, KEEP_NEWEST);
    modResults.contents = insertOnce(kept, /^ *super\.onCreate\(null\)$/m, FORGET_OLD);
    return project;
  });

export default withCurrentLink;
