import type { IconName } from '@framework/ui/theme/iconNames';

/** A row of the order's return block: a way to return or cancel, or a notice in their place. */
export interface ReturnEntry {
  id: number;
  type: 'listItem' | 'notification';
  title: string;
  subtitle?: string;
  /** Shown above the row. */
  topContent?: string;
  /** Shown at the row's end. */
  label?: string;
  icon?: IconName;
  onPress?: () => void;
}
