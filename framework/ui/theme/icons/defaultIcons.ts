/*
 * Merges the icon sets into one table, whose keys define IconName. On a repeated name the later
 * spread wins.
 */
import { controlIcons } from './controlIcons';
import { illustrations } from './illustrations';
import { ilvoMarks } from './ilvoMarks';
import { paymentMarks } from './paymentMarks';
import { createPins } from './pins';
import { shopIcons } from './shopIcons';
import { sketchedIcons } from './sketchedIcons';
import { socialMarks } from './socialMarks';

/**
 * The logo names share one component. createPins runs without an argument, so its store pins carry
 * the bag.
 */
export const defaultIcons = {
  // A plain bag serves until a brand brings its own marks.
  'Logo Primary': sketchedIcons.Bag,
  'Logo Secondary': sketchedIcons.Bag,
  'Logo Secondary Short': sketchedIcons.Bag,
  'Logo Tertiary': sketchedIcons.Bag,
  ...controlIcons,
  ...shopIcons,
  ...sketchedIcons,
  ...illustrations,
  ...createPins(),
  ...socialMarks,
  ...paymentMarks,
  ...ilvoMarks,
};
