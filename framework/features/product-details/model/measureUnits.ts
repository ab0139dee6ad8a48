/** In the order of the unit switch. */
export const MeasureUnitsType = { centimeters: 'centimeters', inches: 'inches' } as const;
