/*
 * Lays out the account home as one scrolling list: the header holds the customer or the guest
 * block, and the rows are the menu sections. The membership modal and the snackbar sit beside the
 * list. `isAuthorized` picks the header block and the content padding, while data and handlers
 * arrive as props and are passed down.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';

import type { MyAccountMenuSection } from '../../model/menu';
import { CustomerBlock } from './CustomerBlock';
import { GuestUserBlock } from './GuestUserBlock';
import { MenuSection } from './MenuSection';
import type { MyAccountTemplateProps } from './types';

/**
 * The section name is the list key, so no two sections in `items` may share one.
 */
const keyOf = ({ section }: MyAccountMenuSection) => section;

/**
 * The shallow comparison skips a render only while each prop keeps its identity, so a handler or
 * object created anew in a hook defeats it.
 */
export const MyAccountTemplate = memo(function MyAccountTemplate(
  props: MyAccountTemplateProps,
): ReactNode {
  const { isAuthorized, items } = props;
  const IlvoWidget = useMolecule('IlvoWidget');
  const List = useMolecule('List');
  const Modal = useMolecule('Modal');
  const MembershipModalContent = useOrganism('MembershipModalContent');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('myAccountStylesCreator');
  // The flag affects only the spacing and the divider here; `IlvoWidget` is rendered either way.
  const hasIlvo = useIsFeatureEnabled(['joinIlvo']);

  // Handed to the list as an element. A component defined in this function would be a new type on
  // each render, and the guest's web view would remount and load again.
  const header = (
    <View
      style={[
        styles.headerContainer,
        hasIlvo && styles.ilvoContainer,
        !isAuthorized && styles.guestIlvoContainer,
      ]}
    >
      {isAuthorized ? (
        <CustomerBlock {...props} />
      ) : (
        <GuestUserBlock
          testID="myAccountGuestUserBlock"
          html={props.html}
          css={props.css}
          setLoadingWebView={props.setLoadingWebView}
          buttonsSetProps={props.guestUserBlockButtonsSetProps}
        />
      )}
      <IlvoWidget {...props.ilvoWidgetProps} />
    </View>
  );

  // The top divider needs at least two sections: a guest with one section sees none, with two sees
  // it. For a customer the feature flag has to be on as well.
  return (
    <>
      <List
        testID="myAccountList"
        bounces={false}
        style={styles.container}
        contentContainerStyle={isAuthorized ? styles.customerContent : styles.guestContent}
        headerComponent={header}
        showTopDivider={(!isAuthorized || hasIlvo) && items.length > 1}
        items={items}
        keyExtractor={keyOf}
        renderRow={({ rows }, index) => (
          <MenuSection
            rows={rows}
            style={[items.length > 1 && styles.dividedRow, index === 0 && styles.firstDividedRow]}
            isLoyaltyDowntime={props.isLoyaltyDowntime}
            onItemPress={props.onItemPress}
          />
        )}
      />
      <Modal
        visible={props.showMemberModal}
        onClosePress={props.onJoinUsPress}
        onBackdropPress={props.onJoinUsPress}
      >
        <MembershipModalContent {...props} />
      </Modal>
      <Snackbar {...props.snackbarProps} testID="myAccount_snackbar" timeoutMs={5000} />
    </>
  );
});
