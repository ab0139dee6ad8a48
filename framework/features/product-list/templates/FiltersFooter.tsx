/*
 * Draws a divider and, below it, one button in a bottom-offset view; the caller passes in the
 * title, test ID, press handler and the view's style, so both filter templates can end in the same
 * way.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useAtom } from '@framework/core/registry';

export interface FiltersButtonProps {
  buttonTitle: string;
  buttonTestID: string;
  onButtonPress: () => void;
}

export function FiltersFooter(
  props: FiltersButtonProps & { style: StyleProp<ViewStyle> },
): ReactNode {
  const BottomOffsetView = useAtom('BottomOffsetView');
  const Button = useAtom('Button');
  const Divider = useAtom('Divider');

  return (
    <>
      <Divider />
      <BottomOffsetView style={props.style}>
        <Button
          testID={props.buttonTestID}
          text={props.buttonTitle}
          onPress={props.onButtonPress}
        />
      </BottomOffsetView>
    </>
  );
}
