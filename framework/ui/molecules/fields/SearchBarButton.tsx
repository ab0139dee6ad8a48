/*
 * Shows a search bar that only works as a link: the outer `Pressable` takes the press and carries
 * the label, while the bar inside is just its picture.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useMolecule } from '@framework/core/registry';

export interface SearchBarButtonProps {
  title?: string;
  /**
   * Called without the press event.
   */
  onPress: () => void;
  testID?: string;
}

/**
 * Keeps the inner field out of the tab order. One shared object also stays equal between renders
 * for a memoised bar.
 */
const READ_ONLY = { tabIndex: -1 } as const;

export function SearchBarButton({ title, onPress, testID }: SearchBarButtonProps): ReactNode {
  const SearchBar = useMolecule('SearchBar');

  return (
    <Pressable testID={testID} role="link" aria-label={title} onPress={() => onPress()}>
      <View aria-hidden style={styles.inert}>
        <SearchBar placeholder={title} inputProps={READ_ONLY} />
      </View>
    </Pressable>
  );
}

/**
 * Without this the inner field would take the touch and open the keyboard.
 */
const styles = StyleSheet.create({ inert: { pointerEvents: 'none' } });
