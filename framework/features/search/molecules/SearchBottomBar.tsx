/*
 * Provides two versions of one bar with the same props: a control that renders nothing, and a
 * variant with a camera button that floats above the keyboard. The feature module files both under
 * one registry name, so the screen's code is the same for either.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export interface SearchBottomBarProps {
  onClickCamera: () => void;
  /** Above the bottom tab bar. */
  keyboardHeight: number;
}

/** The experiment's control group gets no bar, since its camera would do nothing. */
export function SearchBottomBar(_props: SearchBottomBarProps): ReactNode {
  return null;
}

/**
 * The memo skips a render while both props are unchanged, which needs a caller that passes the
 * same onClickCamera function each time.
 */
export const SearchBottomBar_variantA = memo(function SearchBottomBarWithCamera({
  onClickCamera,
  keyboardHeight,
}: SearchBottomBarProps): ReactNode {
  const Button = useAtom('Button');
  const styles = useMoleculeStyles('searchBottomBarStylesCreator');
  const { t } = useLocale();

  // The inline style supplies the bottom that the style sheet leaves out: a height of 300 lifts
  // the bar by 300, and 0 rests it on its parent's lower edge.
  return (
    <View style={[styles.container, { bottom: keyboardHeight }]}>
      <Button
        testID="search-bottom-camera"
        type="secondary"
        size="small"
        icon="Camera"
        text={t('search_by_image.takePhoto')}
        underlayColor="transparent"
        containerStyle={styles.button}
        onPress={onClickCamera}
      />
    </View>
  );
});
