import { defaultImages } from './images/defaultImages';
import { namesOf } from './names';

export type ImageName = keyof typeof defaultImages;

export const IMAGE_TYPES = namesOf(defaultImages);
