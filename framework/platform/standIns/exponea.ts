import type { ExponeaSdk } from '../nativeModuleTypes/exponea';
import { device, pushListeners } from './device';

export const exponeaStandIn: ExponeaSdk = {
  setLogLevel() {},
  isConfigured: async () => false,
  async configure() {},
  async checkPushSetup() {},
  async setDefaultProperties(properties) {
    device.sent.exponea.defaultProperties = properties;
  },
  setPushOpenedListener(listener) {
    pushListeners.opened = listener;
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
  fetchAppInbox: async () => device.inbox,
  async markAppInboxAsRead({ id }) {
    device.inbox = device.inbox.map((message) =>
      message.id === id ? { ...message, is_read: true } : message,
    );
    return device.inbox.some((message) => message.id === id);
  },
};
