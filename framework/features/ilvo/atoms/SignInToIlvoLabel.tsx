/*
 * Shows a translated line with the brand's name filled in; the caller's style comes last and so
 * overrides the label's own, while other text props pass straight through.
 */
import type { ReactNode } from 'react';

import { useAtomStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text, type TextProps } from '@framework/ui/atoms/Text';

export function SignInToIlvoLabel({
  brandName,
  style,
  ...text
}: TextProps & { brandName: string }): ReactNode {
  const { t } = useLocale();
  const styles = useAtomStyles('signInToIlvoLabelStylesCreator');
  return (
    <Text {...text} style={[styles.text, style]}>
      {t('joinIlvo.linkedEnable', { brandName })}
    </Text>
  );
}
