/*
 * Shows a product's description, its refund note and its attributes in one scrolling page. A
 * description with markup goes to a web view that fits its height to the content, and a plain one
 * becomes native text with its entities decoded. Attributes follow in the order of the object's
 * keys, and the article number comes last, drawn as one more attribute.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { ProductAttributes } from '../model/types';

/**
 * Looks for one tag that starts with a lower-case letter right after the bracket or slash: `<p>`
 * and `</li>` match, while `5 < 6` does not and stays plain text. It has no `g` flag, with which
 * `test` would remember its position from one render to the next.
 */
const MARKUP = /<\/?[a-z][^<>]*>/;

export interface ProductDetailInfoTemplateProps {
  description: string;
  /**
   * Null shows no attributes at all, and an attribute whose own value is null is left out.
   */
  attributes: ProductAttributes | null;
  articleNumber: string;
  isRefundable: boolean;
  /**
   * The non-refundable note needs this to be true and `isRefundable` to be false.
   */
  isRefundVisible: boolean;
  webviewStyles: string;
}

/** The name of an attribute that has no text: "care_label" reads "Care label". */
const nameFromCode = (code: string) =>
  code.charAt(0).toUpperCase() + code.slice(1).replaceAll('_', ' ');

/**
 * The heading is the translation for the code, or a name made from the code if there is none. A
 * list of values becomes dotted items and a single value plain text.
 */
function Attribute({ code, value }: { code: string; value: string | string[] }): ReactNode {
  const { t } = useLocale();
  const TextList = useMolecule('TextList');
  const styles = useTemplateStyles('productDetailInfoStylesCreator');

  return (
    <View>
      <Text role="heading" style={styles.attributeName}>
        {t(`products.attributes.${code}`, { defaultValue: nameFromCode(code) })}
      </Text>
      {Array.isArray(value) ? (
        <TextList listType="dot" items={value.map((text) => ({ text }))} />
      ) : (
        <Text style={styles.attributeValue}>{value}</Text>
      )}
    </View>
  );
}

export function ProductDetailInfoTemplate({
  description,
  attributes,
  articleNumber,
  isRefundable,
  isRefundVisible,
  webviewStyles,
}: ProductDetailInfoTemplateProps): ReactNode {
  const { t } = useLocale();
  const WebView = useAtom('AutoHeightWebViewComponent');
  const styles = useTemplateStyles('productDetailInfoStylesCreator');

  return (
    <SafeAreaView edges={['bottom']} style={styles.container}>
      <ScrollView testID="productDetailInfo" contentContainerStyle={styles.content}>
        {MARKUP.test(description) ? (
          <WebView
            source={{ html: description }}
            customStyle={webviewStyles}
            style={styles.webView}
          />
        ) : (
          !!description && (
            <Text style={styles.attributeValue}>{decodeHTMLEntities(description)}</Text>
          )
        )}
        {isRefundVisible && !isRefundable && (
          <Text style={styles.nonRefundableLabel}>{t('products.nonRefundableLabel')}</Text>
        )}
        {Object.entries(attributes ?? {}).map(
          ([code, value]) => value !== null && <Attribute key={code} code={code} value={value} />,
        )}
        {!!articleNumber && <Attribute code="articleNumber" value={articleNumber} />}
      </ScrollView>
    </SafeAreaView>
  );
}
