/*
 * Draws an image banner that either unfolds a list of category links or acts as one link itself.
 * Which of the two applies depends on whether any usable category is left after filtering. Presses
 * are reported to analytics before they reach the caller's callbacks, and the open state lives in
 * this component. A countdown sits between the banner and the list.
 */
import { memo, useState, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type {
  AspectRatioName,
  BannerPayloads,
  CountdownSettings,
} from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useExpandableBannerAnalytics } from '../hooks/bannerAnalytics';
import { isActive, parseNewlineDelimiters, withFields } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { ink } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';

type Payload = BannerPayloads['expandableBanner'];

/**
 * The texts come from the payload's textBlock, flattened into the props. imageUrl and header are
 * optional in practice, but without both of them nothing but an empty block is drawn.
 */
export interface ExpandableBannerProps extends BlockProps, NonNullable<Payload['textBlock']> {
  imageUrl?: string;
  imageAspectRatio?: AspectRatioName;
  /** Followed only by a banner that has nothing to unfold. */
  bannerLink?: string;
  /** "Top" or "Bottom"; any other centres the texts. */
  contentPosition?: string;
  countdownData?: CountdownSettings;
  categories?: Payload['categories'];
  maxNumberOfCategories?: number;
  textColor?: string;
  iconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onBannerPress?: (link: string) => void;
  onCategoryPress?: (link: string) => void;
}

export const ExpandableBanner = memo(function ExpandableBanner(
  props: ExpandableBannerProps,
): ReactNode {
  const { header, bannerLink, testID } = props;
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const BannerCard = useOrganism('BannerCard');
  const CountdownTimer = useOrganism('CountdownTimer');
  const styles = useOrganismStyles('expandableBannerStylesCreator');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const { handleExpandClickEvent, handleCategoryClickEvent } = useExpandableBannerAnalytics({
    header,
  });
  const [isOpen, setIsOpen] = useState(false);
  // This return must stay below the hooks, since React needs them called in the same order on each
  // render. The empty block still receives onLayout, so the ready signal has a path even with no
  // banner.
  if (!props.imageUrl || !header) return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  // The limit is applied after the filters, so dropped entries do not use up places: with five
  // categories, two of them inactive, and a limit of 3, the three active ones are shown. A missing
  // limit keeps them all, while 0 leaves none and turns the banner into a plain link.
  const categories = withFields(props.categories, 'name', 'linkURL')
    .filter(isActive)
    .slice(0, props.maxNumberOfCategories);
  const isExpandable = categories.length > 0;
  const color = ink(props.textColor);

  function toggle() {
    // Analytics gets the state before the press, so false means the list is about to open.
    handleExpandClickEvent(isOpen);
    setIsOpen(!isOpen);
  }

  // Without a link the press does nothing and is not reported. With one, it is reported through
  // the category event under the banner's header.
  function followBanner() {
    if (!bannerLink) return;
    handleCategoryClickEvent(header);
    props.onBannerPress?.(bannerLink);
  }

  // The banner and the icon share toggle, so either opens and closes the list. contentPosition is
  // built by joining, so "Top" becomes "overMediaTop" and a missing value leaves "overMedia".
  return (
    <View testID={testID} style={props.containerStyle}>
      <View style={styles.bannerContainer}>
        <BannerCard
          testID={composeTestID(testID, 'banner')}
          item={bannerLink}
          mediaUrl={props.imageUrl}
          imageAspectRatio={props.imageAspectRatio}
          contentPosition={`overMedia${props.contentPosition ?? ''}`}
          tagline={parseNewlineDelimiters(props.tagline)}
          header={parseNewlineDelimiters(header)}
          description={parseNewlineDelimiters(props.description)}
          legalText={parseNewlineDelimiters(props.legalText)}
          taglineStyle={color}
          headerStyle={color}
          descriptionStyle={color}
          legalTextStyle={color}
          onPress={isExpandable ? toggle : followBanner}
          onLayout={onLayout}
        />
        {isExpandable && (
          <Pressable
            testID={composeTestID(testID, 'iconButton')}
            role="button"
            aria-label={header}
            aria-expanded={isOpen}
            hitSlop={HIT_SLOP_12}
            style={styles.iconButton}
            onPress={toggle}
          >
            <Icon
              testID={composeTestID(testID, 'icon')}
              name={isOpen ? 'Minus' : 'Plus'}
              color={props.iconColor}
            />
          </Pressable>
        )}
      </View>
      <CountdownTimer
        testID={composeTestID(testID, 'countdownTimer')}
        countdown={props.countdownData}
      />
      {isOpen &&
        categories.map(({ name, linkURL }, position) => (
          <ListItem
            key={position}
            testID={composeTestID(testID, `listItem${position + 1}`)}
            title={name}
            containerStyle={styles.listItem}
            withNavigationIcon
            withDivider
            onPress={() => {
              // The report carries the category's name, while the caller receives only its link.
              handleCategoryClickEvent(name);
              props.onCategoryPress?.(linkURL);
            }}
          />
        ))}
    </View>
  );
});
