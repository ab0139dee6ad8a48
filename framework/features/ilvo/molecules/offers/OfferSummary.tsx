/*
 * Composes an offer card from chips, an optional favourite button, a heading, a status row and an
 * optional progress strip. It keeps no state: the favourite flag, texts and handlers come in as
 * props and go on to the inner components. OfferStatus and OfferProgress are taken from the
 * registry and only their prop types are imported, so the registry decides what is drawn. In the
 * JSX, the order of spreads and single props settles which value wins.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import type { ChipsSpecialProps } from '@framework/ui/atoms/chips/ChipsSpecial';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { OfferProgressProps } from './OfferProgress';
import type { OfferStatusProps } from './OfferStatus';

export interface OfferSummaryProps {
  summaryTitle?: string;
  summaryDescription?: string;
  /** Each title must be unique, as it serves as a key. */
  chips: readonly (ChipsSpecialProps & { title: string })[];
  /**
   * Has no effect unless onFavouritePress is given too, because the button is then not drawn.
   */
  isFavouriteSelected?: boolean;
  statusLabel?: string;
  statusSubLabel?: string;
  statusButtonText?: string;
  /**
   * Carries the extras of the status row, such as withTopDivider or renderRightElement. Its label,
   * subLabel, buttonLabel and onPress are overwritten by the status props of this component, even
   * when those are undefined. A testID in it does win.
   */
  offerStatusProps?: OfferStatusProps;
  /**
   * When absent, the strip is left out altogether. A testID in it replaces the one composed here.
   */
  offerProgressProps?: OfferProgressProps;
  onFavouritePress?: () => void;
  onStatusButtonPress?: () => void;
  testID?: string;
}

/**
 * memo compares props shallowly, so a chips array or a props object built anew in the parent's
 * render makes the card render again.
 */
export const OfferSummary = memo(function OfferSummary({
  testID,
  ...props
}: OfferSummaryProps): ReactNode {
  const ButtonIcon = useAtom('ButtonIcon');
  const Chips = useAtom('Chips');
  const OfferProgress = useMolecule('OfferProgress');
  const OfferStatus = useMolecule('OfferStatus');
  const TextHeadingSection = useMolecule('TextHeadingSection');
  const styles = useMoleculeStyles('offerSummaryStylesCreator');
  const { ilvoTierStatus } = useTheme().colors.elements;

  // Each chip gets its type and testID after the spread, so chip data cannot change them; a chip
  // titled New gets the test ID part chipNew. The progress strip lies outside the padded body so
  // that it can reach the edges of the card.
  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.body}>
        <View style={styles.header}>
          <View style={styles.chips}>
            {props.chips.map((chip) => (
              <Chips
                key={chip.title}
                {...chip}
                type="special-offer-and-reward"
                testID={composeTestID(testID, `chip${chip.title}`)}
              />
            ))}
          </View>
          {props.onFavouritePress && (
            <ButtonIcon
              testID={composeTestID(testID, 'buttonIcon')}
              icon="Favourites"
              activeIcon="Favourites Filled"
              iconSize={24}
              active={props.isFavouriteSelected}
              iconActiveColor={ilvoTierStatus?.backgroundOpt1}
              iconInactiveColor={ilvoTierStatus?.backgroundOpt3}
              style={styles.favourite}
              onPress={props.onFavouritePress}
            />
          )}
        </View>
        <TextHeadingSection
          testID={composeTestID(testID, 'textHeadingSection')}
          title={props.summaryTitle}
          sectionHeading={props.summaryDescription}
          titleStyle={styles.title}
          sectionHeadingStyle={styles.description}
        />
        <OfferStatus
          testID={composeTestID(testID, 'offerStatus')}
          {...props.offerStatusProps}
          label={props.statusLabel}
          subLabel={props.statusSubLabel}
          buttonLabel={props.statusButtonText}
          onPress={props.onStatusButtonPress}
        />
      </View>
      {props.offerProgressProps && (
        <OfferProgress
          testID={composeTestID(testID, 'offerProgress')}
          {...props.offerProgressProps}
        />
      )}
    </View>
  );
});
