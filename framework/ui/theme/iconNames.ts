import { defaultIcons } from './icons/defaultIcons';
import { namesOf } from './names';

export type IconName = keyof typeof defaultIcons;

export const ICON_TYPES = namesOf(defaultIcons);

/** For names that come from data, such as a card scheme. */
export const isIconName = (name: string | null | undefined): name is IconName =>
  name != null && Object.hasOwn(ICON_TYPES, name);
