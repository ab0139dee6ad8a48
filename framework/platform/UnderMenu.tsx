import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { notePress } from './readerFocus';

export interface UnderMenuProps {
  isCovered: boolean;
  children: ReactNode;
}

/** A page that a menu can cover. A screen reader would still reach the page, so it is hidden then. */
export function UnderMenu({ isCovered, children }: UnderMenuProps): ReactNode {
  return (
    // Never collapsed, or each menu would move the whole page to another native parent.
    <View
      collapsable={false}
      aria-hidden={isCovered}
      style={styles.page}
      // A screen reader presses by touch on an iPhone, and by a click on Android.
      onTouchEndCapture={notePress}
      onClickCapture={notePress}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
