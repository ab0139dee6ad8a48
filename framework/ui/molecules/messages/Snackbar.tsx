/*
 * Splits its props between a container, which gets the timing, the stacking and the end callback,
 * and the content drawn inside it. Title and description also become one spoken text: 'Saved' and
 * 'See your list' give 'Saved. See your list', and a missing part leaves no stray separator.
 */
import type { ReactNode } from 'react';

import { composeTestID } from '../../utils/composeTestID';
import { SnackBarContainer, type SnackBarContainerProps } from './SnackBarContainer';
import { SnackbarContent, type SnackbarContentProps } from './SnackbarContent';

export interface SnackbarProps
  extends SnackbarContentProps, Omit<SnackBarContainerProps, 'children'> {}

export function Snackbar({
  ref,
  testID = 'snackbar',
  isOnTop,
  onHide,
  timeoutMs,
  ...content
}: SnackbarProps): ReactNode {
  return (
    <SnackBarContainer
      ref={ref}
      testID={testID}
      isOnTop={isOnTop}
      onHide={onHide}
      timeoutMs={timeoutMs}
      spokenText={[content.title, content.description].filter(Boolean).join('. ')}
    >
      <SnackbarContent {...content} testID={composeTestID(testID, 'snackbarContent')} />
    </SnackBarContainer>
  );
}
