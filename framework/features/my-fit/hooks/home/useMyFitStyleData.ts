/*
 * Turns the saved styles into cards for the home screen, or into a single invitation card when
 * there is nothing to show. Shopping by a style goes through the shared list navigation, whose
 * validation flag is passed on so the screen can show it as loading. Finding, editing and adding a
 * style all lead to the same 'findMyStyle' screen and differ in the parameters and the event sent.
 */
import { useSelector } from 'react-redux';

import { selectMyFitStyleLimit } from '@framework/core/app/selectors';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { useLocale } from '@framework/services/hooks';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';

import { selectMyFitStylesDisplayData } from '../../model/selectors';
import type { MyFitCardData } from '../../organisms/MyFitCard';

export function useMyFitStyleData(onDeletePress: (styleId: number) => void) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const styles = useSelector(selectMyFitStylesDisplayData);
  const limit = useSelector(selectMyFitStyleLimit);
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  const { navigateToPlpWithStyle, stylePreNavigationValidationLoading } =
    useHook('useMyFitPlpNavigation')();

  // Shared by the edit button and the invitation. With a styleId the finder is opened for that
  // style; the invitation leaves it undefined.
  function openFinder(name: PlainEventName, button_name: string, styleId?: number) {
    navigation.navigate('findMyStyle', { styleId });
    sendMyFitClickEvent(name, { button_name, braStyle: styles[0]?.title });
  }

  // Styles without a title are dropped, so there can be fewer cards than saved styles.
  // originalResponseData is split off to keep it out of the card props, and the spread comes first
  // so the fields set here win over fields of the same name.
  const cards = styles
    .filter(({ title }) => title)
    .map(({ id, originalResponseData, ...looks }): MyFitCardData => ({
      ...looks,
      type: 'fulfilled',
      styleId: id,
      subtitle: t('myFit.myStyle'),
      primaryButtonText: t('myFit.shopByStyle').toUpperCase(),
      // The list navigation gets the untouched response data, not the display fields the card is
      // drawn from.
      onPrimaryButtonPress: () => navigateToPlpWithStyle(originalResponseData, true),
      onEditPress: () => openFinder('e_myfit_editstyle', 'editStyle', id),
      onDeletePress,
    }));
  const invitation: MyFitCardData = {
    type: 'empty',
    title: t('myFit.myStyle'),
    description: t('myFit.myStyleDesc'),
    imageName: 'FitStyle',
    primaryButtonText: t('myFit.findMyStyle').toUpperCase(),
    onPrimaryButtonPress: () => openFinder('e_myfit_findmystyle', 'findStyle'),
  };
  const moreStyleButtonProps: ButtonProps = {
    type: 'secondary',
    testID: 'addMoreStylesButton',
    text: t('myFit.addMoreStyles'),
    onPress: () => {
      navigation.navigate('findMyStyle');
      sendMyFitClickEvent('e_myfit_addstyle', { button_name: 'addMoreStyle' });
    },
  };

  // The invitation appears when no card is left, so myStyleItem is never empty. The add button
  // depends on the unfiltered count: with a limit of 5 it is offered for 1 to 4 styles, and not
  // for 0, where the invitation does that job, nor for 5.
  return {
    myStyleItem: cards.length > 0 ? cards : [invitation],
    moreStyleButtonProps,
    isAddMoreStyleAvailable: styles.length > 0 && styles.length < limit,
    stylePreNavigationValidationLoading,
  };
}
