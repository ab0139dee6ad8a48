/*
 * Plays the Exponea SDK against `device`: customer, events and default properties are recorded in
 * `device.sent.exponea`, and the inbox is built afresh on each read. The identified e-mail decides
 * whose read messages apply, so identifying another customer or going anonymous changes what the
 * inbox shows as read.
 */
import type { ExponeaSdk } from '../nativeModuleTypes/exponea';
import { device, pushListeners } from './device';
import { sampleInbox } from './sampleInbox';

/**
 * Customers without an e-mail share one entry in `readMessages`.
 */
const reader = () => device.sent.exponea.customer?.ids.email ?? '';
const readIds = () => device.readMessages[reader()] ?? [];

function readInbox() {
  // Like the real service, it learns the shopper's language from her events.
  const language = device.sent.exponea.events.findLast(({ params }) => params.language)?.params
    .language;
  // Only null brings the samples; an empty `inbox` stays empty. Read messages are copied, which
  // leaves the device's own list unchanged.
  return (device.inbox ?? sampleInbox(language)).map((message) =>
    readIds().includes(message.id) ? { ...message, is_read: true } : message,
  );
}

export const exponeaStandIn: ExponeaSdk = {
  setLogLevel() {},
  isConfigured: async () => false,
  async configure() {},
  async checkPushSetup() {},
  async setDefaultProperties(properties) {
    device.sent.exponea.defaultProperties = properties;
  },
  setPushOpenedListener(listener) {
    const { launch } = pushListeners;
    pushListeners.opened = listener;
    // The push that launched the app is removed before it is handed over, so a listener set later
    // does not get it again.
    delete pushListeners.launch;
    if (launch) listener(launch);
  },
  setPushReceivedListener(listener) {
    pushListeners.received = listener;
  },
  removePushOpenedListener() {
    delete pushListeners.opened;
  },
  removePushReceivedListener() {
    delete pushListeners.received;
  },
  getCustomerCookie: async () => `cookie-${device.uniqueId}`,
  async identifyCustomer(ids, properties) {
    device.sent.exponea.customer = { ids, properties };
  },
  async anonymize() {
    device.sent.exponea.customer = null;
  },
  async trackEvent(name, params) {
    device.sent.exponea.events.push({ name, params });
  },
  fetchAppInbox: async () => readInbox(),
  async markAppInboxAsRead({ id }) {
    // An unknown id returns false and records nothing.
    const isKnown = readInbox().some((message) => message.id === id);
    if (isKnown) device.readMessages = { ...device.readMessages, [reader()]: [...readIds(), id] };
    return isKnown;
  },
};
