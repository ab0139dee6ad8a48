/*
 * Draws a picture, a countdown and a description above a list of call-to-action rows. One generic
 * list does the drawing for two exported templates, which differ in the kind of row data, in where
 * the title comes from and in what a press hands back. Each template looks up its own style entry
 * and passes the styles down.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import type { AppSliderCta, CountdownSettings } from '@framework/services/api/banners.types';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import { getCompleteCtas } from '../model/banners';
import type { SliderCta } from '../model/blocks';
import type { SliderCtaListStyleCreator } from './SliderCtaListTemplate.styles';

interface CtaListProps<Cta> {
  sliderImage?: string;
  sliderDescription?: string;
  sliderCtas?: readonly Cta[];
  ctaListTitle?: string;
  countdown?: CountdownSettings;
  onPressCta: (cta: Cta) => void;
}

function CtaList<Cta>({
  styles,
  ...props
}: CtaListProps<Cta> & { styles: ReturnType<typeof SliderCtaListStyleCreator> }): ReactNode {
  const Image = useAtom('Image');
  const ListItem = useMolecule('ListItem');
  const CountdownTimer = useOrganism('CountdownTimer');

  // `Cta` is generic and promises no id, so the position serves as key. Without `sliderCtas` the
  // list simply has no rows.
  return (
    <ScrollView style={styles.container}>
      <Image source={{ uri: props.sliderImage }} style={styles.image} />
      <CountdownTimer testID="countdownTimer" countdown={props.countdown} />
      <Text testID="description" style={styles.description}>
        {props.sliderDescription}
      </Text>
      <Text testID="subTitle" role="heading" style={styles.subTitle}>
        {props.ctaListTitle}
      </Text>
      {props.sliderCtas?.map((cta, position) => (
        <ListItem
          key={position}
          testID={`ctaList${position}`}
          type="category"
          item={cta}
          withDivider
          withNavigationIcon
          onPress={props.onPressCta}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The caller's handler takes the link alone, which may be undefined, so the list's own handler
 * type is left out of the props and replaced.
 */
export function SliderCtaListTemplate({
  onPressCta,
  ...props
}: Omit<CtaListProps<SliderCta>, 'onPressCta'> & {
  onPressCta: (url?: string) => void;
}): ReactNode {
  const { t } = useLocale();
  const styles = useTemplateStyles('SliderCtaListStyleCreator');
  // The title and the handler stand after the spread, so the translated title wins over a
  // `ctaListTitle` in the props.
  return (
    <CtaList
      {...props}
      styles={styles}
      ctaListTitle={t('categories.shopThisCollection')}
      onPressCta={({ link }) => onPressCta(link)}
    />
  );
}

/**
 * Unlike the template above, this one keeps the title it is given and hands the whole pressed
 * entry to the caller. The entries pass through `getCompleteCtas` before they are drawn.
 */
export function AppSliderCtaListTemplate(props: CtaListProps<AppSliderCta>): ReactNode {
  const styles = useTemplateStyles('AppSliderCtaListStyleCreator');
  return (
    <CtaList<AppSliderCta>
      {...props}
      styles={styles}
      sliderCtas={getCompleteCtas(props.sliderCtas)}
    />
  );
}
