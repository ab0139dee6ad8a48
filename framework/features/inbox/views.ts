/*
 * Collects the inbox's hooks, components and style creators for the registry, and declares their
 * types there. Components then find one another by name, as with
 * `useMolecule('NotificationCard')`, instead of importing each other.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useNotificationGuestConfig } from './hooks/useNotificationGuestConfig';
import { useNotificationInbox } from './hooks/useNotificationInbox';
import { useNotificationInboxAnalytics } from './hooks/useNotificationInboxAnalytics';
import { useNotificationSettings } from './hooks/useNotificationSettings';
import { NotificationCard } from './molecules/NotificationCard';
import { notificationCardStyleCreator } from './molecules/NotificationCard.styles';
import { EmptyNotificationInboxTemplate } from './templates/EmptyNotificationInboxTemplate';
import * as templateStyles from './templates/inbox.styles';
import { NotificationInboxTemplate } from './templates/NotificationInboxTemplate';

/**
 * The keys serve as lookup names, so renaming one means changing the strings passed to `useHook`
 * too.
 */
const hooks = {
  useNotificationGuestConfig,
  useNotificationInbox,
  useNotificationInboxAnalytics,
  useNotificationSettings,
};
const molecules = { NotificationCard };
const moleculeStyles = { notificationCardStyleCreator };
/**
 * The screen is registered in the feature module and not here.
 */
const templates = { EmptyNotificationInboxTemplate, NotificationInboxTemplate };

/**
 * Merges the types into the registry's interfaces, so that lookups by name are typed.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * `templateStyles` is a whole module, so a style creator exported from it is registered without a
 * change here.
 */
export const inboxViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  templates,
  templateStyles,
};
