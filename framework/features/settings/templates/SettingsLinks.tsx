/*
 * Draws three parts of a settings page: the language and country rows, a group for rating the app
 * and deleting the account, and the dialog that confirms the deletion. None of them keeps state.
 * Values and callbacks arrive as props, and the visual components are looked up by name in the
 * registry. Pressing the delete row just calls openDeleteAccountModal; the dialog appears once the
 * caller passes isDeleteAccountModalOpened as true.
 */
import { useAtom, useMolecule, useOrganism } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { useLocale } from '@framework/services/hooks';

export interface RegionalSettings {
  /**
   * Shown as the row's label without going through t, so the caller must pass text that is ready
   * to display.
   */
  currentLanguage: string;
  currentCountry: string;
  onLanguagePress: () => void;
  onCountryPress: () => void;
}

export function RegionalSection(props: RegionalSettings) {
  const Divider = useAtom('Divider');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const { t } = useLocale();

  return (
    <>
      <TextSectionTitle testID="regionalSettings" title={t('settings.selector_section.title')} />
      <Divider />
      <ListItem
        type="icon"
        testID="listItemLanguage"
        item={{ title: t('settings.language'), label: props.currentLanguage }}
        onPress={props.onLanguagePress}
        withNavigationIcon
      />
      <Divider />
      <ListItem
        type="icon"
        testID="listItemCountry"
        item={{ title: t('settings.country'), label: props.currentCountry }}
        onPress={props.onCountryPress}
        withNavigationIcon
        withDivider
      />
    </>
  );
}

export interface MoreSettings {
  onRateAppNavigation: () => void;
  /**
   * Governs the delete row alone; the rate row follows the rateAppNavigation flag instead.
   */
  isShowAccountManagementSection: boolean;
  openDeleteAccountModal: () => void;
}

export function MoreSection({
  onRateAppNavigation,
  isShowAccountManagementSection,
  openDeleteAccountModal,
}: MoreSettings) {
  const Divider = useAtom('Divider');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const { t } = useLocale();
  // Read before the early return, because React needs the same hooks to run in the same order on
  // every render.
  const canRate = useIsFeatureEnabled(['rateAppNavigation']);
  // With neither row to show, the title and divider would stand alone, so the section disappears.
  // If canRate is false and the account flag is true, the section stays with just the delete row.
  if (!canRate && !isShowAccountManagementSection) return null;

  return (
    <>
      <TextSectionTitle testID="accountManagement" title={t('settings.accountManagement.title')} />
      <Divider />
      {canRate && (
        <ListItem
          type="icon"
          testID="rateApp"
          title={t('settings.accountManagement.rateTheApp')}
          onPress={onRateAppNavigation}
          withDivider
        />
      )}
      {isShowAccountManagementSection && (
        <ListItem
          type="icon"
          testID="deleteAccountButton"
          title={t('settings.accountManagement.description')}
          onPress={openDeleteAccountModal}
          withDivider
        />
      )}
    </>
  );
}

export interface AccountDeletion {
  isDeleteAccountModalOpened: boolean;
  /**
   * Serves both the modal's own close press and the card's cancel button.
   */
  closeDeleteAccountModal: () => void;
  /**
   * Runs straight from the primary button. Nothing here closes the dialog afterwards, so the
   * caller decides when it goes.
   */
  onDeleteAccount: () => void;
}

export function DeleteAccountModal({
  isDeleteAccountModalOpened,
  closeDeleteAccountModal,
  onDeleteAccount,
}: AccountDeletion) {
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');
  const { t } = useLocale();

  return (
    <Modal visible={isDeleteAccountModalOpened} onClosePress={closeDeleteAccountModal}>
      <ContentCard
        testID="contentCard"
        title={t('settings.accountManagement.deleteModal.title')}
        description={t('settings.accountManagement.deleteModal.subtitle')}
        primaryButtonText={t('settings.accountManagement.deleteModal.deleteAccount')}
        onPrimaryButtonPress={onDeleteAccount}
        secondaryButtonText={t('settings.accountManagement.deleteModal.cancel')}
        onSecondaryButtonPress={closeDeleteAccountModal}
      />
    </Modal>
  );
}
