/*
 * Shows a translated count of items, choosing between two messages by number.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { Text } from '../Text';

export interface ListItemsCounterProps {
  count: number;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function ListItemsCounter({ count, textStyle, testID }: ListItemsCounterProps): ReactNode {
  const styles = useAtomStyles('listItemsCounterStylesCreator');
  const { t } = useLocale();

  // One takes the singular message; every other count, zero included, takes the plural. The count
  // is also handed to the translation as a parameter.
  return (
    <Text testID={testID} style={[styles.text, textStyle]}>
      {t(count === 1 ? 'listItemsCounter.item' : 'listItemsCounter.items', { count })}
    </Text>
  );
}
