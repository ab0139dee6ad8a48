import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { MyAccountModel } from '../../hooks/home/useMyAccount';
import type { MyAccountMenuSection } from '../../model/menu';
import { GuestUserBlock } from './GuestUserBlock';
import { MenuSection } from './MenuSection';

export interface MyAccountTemplateProps extends Omit<MyAccountModel, 'loading'> {
  html: string;
  css: string;
}

const keyOf = ({ section }: MyAccountMenuSection) => section;

function CustomerBlock({
  firstName,
  lastName,
  isLoyaltyDowntime,
}: MyAccountTemplateProps): ReactNode {
  const Notification = useMolecule('Notification');
  const HeaderWithAvatar = useOrganism('HeaderWithAvatar');
  const { t } = useLocale();
  const { colors } = useTheme();

  return (
    <>
      {isLoyaltyDowntime && (
        <Notification
          type="warning"
          iconName="Warning"
          iconColor={colors.icons.default}
          message={t('common.messages.loyaltyApiDown')}
        />
      )}
      <HeaderWithAvatar firstName={firstName} lastName={lastName} />
    </>
  );
}

export const MyAccountTemplate = memo(function MyAccountTemplate(
  props: MyAccountTemplateProps,
): ReactNode {
  const { isAuthorized, items } = props;
  const IlvoWidget = useMolecule('IlvoWidget');
  const List = useMolecule('List');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('myAccountStylesCreator');
  const hasIlvo = useIsFeatureEnabled(['joinIlvo']);

  const header = (
    <View style={[styles.headerContainer, hasIlvo && styles.ilvoContainer]}>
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
      <IlvoWidget {...props.ilvoWidgetData} />
    </View>
  );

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
      <Snackbar {...props.snackbarProps} testID="myAccount_snackbar" timeoutMs={5000} />
    </>
  );
});
