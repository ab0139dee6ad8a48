/*
 * Shows a bottom menu around rows given as children, which scroll inside a view that receives the
 * loading, error and retry props. The header props are renamed to those of the menu, and the
 * menu's height is capped at 80% of the screen, so 800 gives 640.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREEN_HEIGHT } from '@framework/core/constants/layout';
import { useMolecule, useOrganism } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

import { composeTestID } from '../../utils/composeTestID';
import type { BottomMenuProps } from './BottomMenu';

export interface ChoiceSheetProps {
  /**
   * Spread after the renamed props, so it wins where both set a value: a `crossSize` here replaces
   * `bottomMenuCrossSize`, and a `maxHeight` replaces the 80% cap.
   */
  bottomMenuProps: BottomMenuProps;
  headerTitle?: string;
  bottomMenuCrossSize?: number;
  bottomMenuDescriptionTitle?: string;
  bottomMenuDescriptionText?: string;
  suspenseViewSemiTransparentBackground?: boolean;
  suspenseViewCover?: boolean;
  suspenseViewLoading?: boolean;
  suspenseViewError?: ErrorTexts | null;
  onTryAgainPress?: () => void;
  /**
   * When `false`, the menu receives `false` as its child. With `unsafe_dynamicContentHeightFix`
   * on, it then draws its empty view of height 1, without a header, until the body is shown.
   */
  displayBody?: boolean;
  testID?: string;
}

/** A menu of rows to choose from, which may still be loading. */
export function ChoiceSheet({
  displayBody = true,
  testID,
  children,
  ...props
}: PropsWithChildren<ChoiceSheetProps>): ReactNode {
  const BottomMenu = useMolecule('BottomMenu');
  const SuspenseView = useOrganism('SuspenseView');
  // Used as a margin on the list itself, so the scrolling area ends above the bottom inset.
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomMenu
      testID={testID}
      headerTitle={props.headerTitle}
      crossSize={props.bottomMenuCrossSize}
      descriptionTitle={props.bottomMenuDescriptionTitle}
      descriptionText={props.bottomMenuDescriptionText}
      maxHeight={0.8 * SCREEN_HEIGHT}
      unsafe_dynamicContentHeightFix
      {...props.bottomMenuProps}
    >
      {displayBody && (
        <SuspenseView
          testID={composeTestID(testID, 'suspenseView')}
          loading={props.suspenseViewLoading}
          error={props.suspenseViewError}
          cover={props.suspenseViewCover}
          semiTransparentBackground={props.suspenseViewSemiTransparentBackground}
          onTryAgainPress={props.onTryAgainPress}
        >
          <ScrollView testID={composeTestID(testID, 'list')} style={{ marginBottom: bottom }}>
            {children}
          </ScrollView>
        </SuspenseView>
      )}
    </BottomMenu>
  );
}
