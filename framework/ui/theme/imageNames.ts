/*
 * Takes the valid image names from the keys of the default table.
 */
import type { defaultImages } from './images/defaultImages';

export type ImageName = keyof typeof defaultImages;
