/*
 * Composes the home screen of the feature: a scrolling list of cards, two delete confirmations, an
 * optional bottom bar and four bottom sheets. It runs none of the data hooks itself; their results
 * are merged into one flat props object, and each part picks the fields it needs. Whether a dialog
 * or sheet is open is therefore decided by the caller's flags and menu controllers. Presses travel
 * back through the callbacks from the same hooks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';
import type { ActionItem } from '@framework/ui/molecules/sheets/ActionSheet';

import { useMyFitSizeDeletion, useMyFitStyleDeletion } from '../../hooks/home/deletion';
import { useMyFitSelectSize } from '../../hooks/home/sizeSheets';
import { useMyFitData } from '../../hooks/home/useMyFitData';
import { AboveTabs } from '../parts/AboveTabs';
import { MyFitAlternativeRecommendations, MyFitFaqBottomMenu } from './sheets';

/**
 * Merges the results of several hooks, so their field names share one namespace. The card data's
 * errorTexts is omitted, which means the errorTexts read by the size sheet comes from another of
 * these hooks. Loading state and loadData are left out too, since this template draws only the
 * loaded view.
 */
export interface MyFitTemplateProps
  extends
    Omit<ReturnType<typeof useMyFitSelectSize>, 'onIKnowMySizePress'>,
    ReturnType<typeof useMyFitSizeDeletion>,
    ReturnType<typeof useMyFitStyleDeletion>,
    Omit<ReturnType<typeof useMyFitData>, 'isLoading' | 'loadData' | 'errorTexts'> {
  snackBarProps: SnackbarProps;
  editSizeOptions: ActionItem[];
  editSizeSelectorBottomMenu: BottomMenuController;
}

interface DeleteDialogProps {
  /**
   * Becomes part of translation keys and the testID, so the capital letter counts: 'Size' gives
   * 'removeMySize.title' and 'contentSizeDeleteCard'.
   */
  subject: 'Size' | 'Style';
  isOpen: boolean;
  isDeleting: boolean;
  onDelete: () => void;
  onClose: () => void;
}

/**
 * Asks for confirmation before deleting. Confirming does not close the dialog: it stays visible
 * with a loading button until the caller clears isOpen. The modal's own close control and the
 * secondary button both end in onClose.
 */
function DeleteDialog({
  subject,
  isOpen,
  isDeleting,
  onDelete,
  onClose,
}: DeleteDialogProps): ReactNode {
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');
  const { t } = useLocale();

  return (
    <Modal visible={isOpen} onClosePress={onClose}>
      <ContentCard
        testID={`content${subject}DeleteCard`}
        title={t(`removeMy${subject}.title`)}
        description={t(`removeMy${subject}.description`)}
        primaryButtonText={t(`removeMy${subject}.primaryButtonText`)}
        primaryButtonLoading={isDeleting}
        onPrimaryButtonPress={onDelete}
        secondaryButtonText={t(`removeMy${subject}.secondaryButtonText`)}
        onSecondaryButtonPress={onClose}
      />
    </Modal>
  );
}

export function MyFitTemplate(props: MyFitTemplateProps): ReactNode {
  const ActionSheet = useMolecule('ActionSheet');
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const MyFitCard = useOrganism('MyFitCard');
  const ProductAttributeSheet = useOrganism('ProductAttributeSheet');
  const styles = useTemplateStyles('myFitTemplateStylesCreator');
  const { t } = useLocale();

  // The inner View reuses the flex container so that the list and its snackbar fill the space left
  // above the bottom bar. Cards are keyed by position, so state inside a card stays with its place
  // in the list rather than with its data. ProductAttributeSheet is a general product sheet
  // adapted to saving a size: its add-to-bag callback is wired to onSaveSize, and the stock check,
  // size guide and button icon are switched off. The sheets stay mounted, and their controllers
  // govern them.
  return (
    <View style={styles.container}>
      <DeleteDialog
        subject="Size"
        isOpen={props.isDeleteSizeModalOpen}
        isDeleting={props.isDeleteSizeInProgress}
        onDelete={props.onDeleteSizePress}
        onClose={props.closeDeleteSizeModalPress}
      />
      <DeleteDialog
        subject="Style"
        isOpen={props.isDeleteStyleModalOpen}
        isDeleting={props.isDeleteStyleInProgress}
        onDelete={props.onDeleteStylePress}
        onClose={props.closeDeleteStyleModalPress}
      />
      <View style={styles.container}>
        <ScrollView testID="myFitCardList" contentContainerStyle={styles.cards}>
          {props.data.map((card, index) => (
            <MyFitCard key={index} testID="myFitCard" data={card} />
          ))}
        </ScrollView>
        <Snackbar {...props.snackBarProps} />
      </View>
      {props.isAddMoreStyleAvailable && (
        <BottomBar testID="bottomBar" primaryButtonProps={props.moreStyleButtonProps} />
      )}
      <AboveTabs>
        <ProductAttributeSheet
          testID="myFitSelectSize"
          menuProps={props.sizeSelectorBottomMenu}
          headerTitle={t('myFit.chooseYourSize')}
          headerComponent={<Text style={styles.sizeSheetTitle}>{props.modalTitle}</Text>}
          actionButtonTitle={t('button.save')}
          optionSet={props.optionSet}
          loading={props.isSaveSizeInProgress}
          errorTexts={props.errorTexts}
          onPressAddToBag={props.onSaveSize}
          isCTAIconVisible={false}
          isStockValidationEnabled={false}
          isSizeGuideVisible={false}
          safeAreaBottom
        />
        <ActionSheet
          testID="actionSheet"
          title={t('editSize.chooseOption')}
          items={props.editSizeOptions}
          menuProps={props.editSizeSelectorBottomMenu}
        />
        <MyFitFaqBottomMenu {...props.myFitFaqProps} />
        <MyFitAlternativeRecommendations {...props.myFitRecommendationsProps} />
      </AboveTabs>
    </View>
  );
}
