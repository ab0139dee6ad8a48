import { createContext, use, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  Text as NativeText,
  type TextInstance,
  type TextProps as NativeTextProps,
} from 'react-native';

import { MAX_TEXT_SCALE } from '@framework/core/constants/layout';
import { singleLineStyle } from '@framework/platform/singleLine';

import { useTheme } from '../theme/useTheme';

export interface TextProps extends NativeTextProps {
  ref?: Ref<TextInstance>;
}

const IsNestedContext = createContext(false);

/**
 * Every text of the app: in the theme's font and ink, and aligned to the layout's start whatever
 * its script. A nested one inherits from the text around it.
 */
export function Text({ style, ...props }: TextProps): ReactNode {
  const { colors, fonts } = useTheme();
  const isNested = use(IsNestedContext);
  if (isNested) return <NativeText {...props} style={style} />;

  const defaults = { color: colors.text.primary, fontFamily: fonts.PRIMARY_REGULAR || undefined };
  return (
    <IsNestedContext value>
      <NativeText
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        {...props}
        style={[styles.text, defaults, props.numberOfLines === 1 && singleLineStyle, style]}
      />
    </IsNestedContext>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'start' } });
