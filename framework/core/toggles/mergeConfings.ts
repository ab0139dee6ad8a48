/*
 * Joins toggle configurations from left to right, entry by entry.
 */
import type { Layer, ToggleConfig } from './types';

export function mergeConfings(...configs: ToggleConfig[]): ToggleConfig {
  return configs.reduce((merged, config) => {
    // An entry named twice is replaced and its flags are not joined: `['plendor']` followed by
    // `['ilvo']` leaves `['ilvo']`.
    const layer = (name: Layer) => ({ ...merged.components?.[name], ...config.components?.[name] });
    return {
      components: {
        atoms: layer('atoms'),
        molecules: layer('molecules'),
        organisms: layer('organisms'),
        templates: layer('templates'),
      },
      hooks: { ...merged.hooks, ...config.hooks },
      sagas: { ...merged.sagas, ...config.sagas },
    };
  }, {});
}
