/*
 * Draws the Ilvo block of a page in one of three states: a loader, a pressable panel, or nothing
 * for a small widget with a new account. The outer component chooses between loader and content,
 * and the content passes its data on to the title and description. The content also reports
 * readiness to the page, through its layout event or, when it draws nothing, through an effect. A
 * snackbar goes through a portal in either state, beside the widget and not inside it.
 */
import { memo, useEffect, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { CARD_AREA } from '@framework/core/constants/layout';
import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import type { IlvoWidgetData } from '../../model/widget';
import { IlvoWidgetDescription } from './IlvoWidgetDescription';
import { IlvoWidgetTitle } from './IlvoWidgetTitle';

export interface IlvoWidgetProps extends IlvoWidgetData {
  onComponentReady?: () => void;
  testID?: string;
}

/**
 * Mounted only once loading is over, so onComponentReady is not reported from here while the
 * loader shows.
 */
function IlvoWidgetContent({
  testID = 'ilvoWidget',
  onComponentReady,
  ...props
}: IlvoWidgetProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('ilvoWidgetStylesCreator');
  const { onLayout } = useOnComponentReady(onComponentReady);
  const { isNewIlvoAccount, widgetType } = props;
  const isSmall = props.size === 'S';
  // A small widget has no description, and a new account has no title row, so with both true only
  // the logo would be left.
  const isHidden = isSmall && isNewIlvoAccount;

  // A page waits for each of its blocks, also for one that has nothing to lay out.
  useEffect(() => {
    if (isHidden) onLayout();
  }, [isHidden, onLayout]);

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (isHidden) return null;
  // Disabling the panel stops its own press for a new account, while the link in the description
  // keeps its own handler. The title carries the chevron unless the widget is large and
  // fullyEnrolled: there the description draws it beside the points.
  return (
    <Pressable
      {...CARD_AREA}
      testID={testID}
      disabled={isNewIlvoAccount}
      style={[styles.panel, !isSmall && props.isGuest && styles.guestPanel]}
      onLayout={onLayout}
      onPress={props.onWidgetPress}
    >
      <View style={styles.row}>
        <Icon name="Ilvo Logo Color" sizes={{ width: 76, height: 29 }} />
        {!isNewIlvoAccount && (
          <IlvoWidgetTitle
            title={props.title}
            tierInfo={props.tierInfo}
            withChevron={isSmall || widgetType !== 'fullyEnrolled'}
          />
        )}
      </View>
      {!isSmall && <IlvoWidgetDescription {...props} />}
    </Pressable>
  );
}

export const IlvoWidget = memo(function IlvoWidget(props: IlvoWidgetProps): ReactNode {
  const RectangleLoader = useAtom('RectangleLoader');
  const Snackbar = useMolecule('Snackbar');
  const styles = useMoleculeStyles('ilvoWidgetStylesCreator');
  // Chooses the loader height, 63 for a small widget and 108 for a larger one, and keeps the guest
  // margin off small widgets, as the content does.
  const isSmall = props.size === 'S';

  return (
    <>
      {props.loading ? (
        <View style={[styles.loader, !isSmall && props.isGuest && styles.guestPanel]}>
          <RectangleLoader width="100%" height={isSmall ? 63 : 108} />
        </View>
      ) : (
        <QuietBoundary subject={props.title}>
          <IlvoWidgetContent {...props} />
        </QuietBoundary>
      )}
      {/* The widget scrolls with its page, and a message must not. */}
      {props.snackbarProps && (
        <Portal hostName={ROOT_PORTAL_HOST}>
          <Snackbar {...props.snackbarProps} testID="ilvo_widget_snackbar" />
        </Portal>
      )}
    </>
  );
});
