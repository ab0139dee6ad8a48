/*
 * Renders the two titles above an attribute selector. The left one names the attribute and the
 * active choice, or falls back to an error or the bare attribute title; the right one shows a
 * ready node or a link.
 */
import type { ReactNode } from 'react';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { toSentenceCase } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProductAttributeSelectorProps } from './types';

export function ProductAttributeSelectorLeftTitle({
  items,
  activeItemIndex,
  errorTitle,
  withoutCapitalize,
  customAttributeName,
  testID,
}: ProductAttributeSelectorProps): ReactNode {
  const styles = useMoleculeStyles('productAttributeSelectorStylesCreator');
  // Index 0 is a valid choice, hence the type check instead of a truthiness check. Null, an array
  // of indexes or an index outside the items all lead to the fallback title below.
  const active = typeof activeItemIndex === 'number' ? items[activeItemIndex] : undefined;
  const { t, hasText } = useLocale();
  const titleTestID = composeTestID(testID, 'title');

  if (!active) {
    return (
      <Text testID={titleTestID} style={[styles.title, !!errorTitle && styles.errorTitle]}>
        {errorTitle || items[0]?.attribute_title}
      </Text>
    );
  }
  // A simple product's choice is titled by its attribute's code alone.
  const key = `products.attributes.${active.attribute_title}`;
  // An attribute without a translation shows its raw title instead of the missing key.
  const title = hasText(key) ? t(key) : active.attribute_title;
  return (
    <Text testID={titleTestID} style={styles.title}>
      {withoutCapitalize ? title : toSentenceCase(title)}{' '}
      <Text style={styles.name}>
        {customAttributeName || active.attribute_title_name || active.attribute_name}
      </Text>
    </Text>
  );
}

export function ProductAttributeSelectorRightTitle({
  titleRight,
  linkText,
  linkOnPress,
  linkDisabled,
  linkTestID,
}: ProductAttributeSelectorProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const styles = useMoleculeStyles('productAttributeSelectorStylesCreator');

  // A node in titleRight wins over the link, and the link needs both its text and its handler.
  if (titleRight) return titleRight;
  if (!linkText || !linkOnPress) return null;
  return (
    <Hyperlink
      testID={linkTestID}
      size="S"
      text={linkText}
      textStyle={styles.linkText}
      disabled={linkDisabled}
      onPress={() => linkOnPress()}
    />
  );
}
