/*
 * Tells how many points members earn for a product, as a list row with the brand logo before the
 * text and a link for reading more after it.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface PlendorInformationProps {
  plendorPoints: number;
  onReadMorePress: () => void;
  testID?: string;
}

export function PlendorInformation({
  plendorPoints: points,
  onReadMorePress,
  testID,
}: PlendorInformationProps): ReactNode {
  const { t } = useLocale();
  const BrandLogo = useAtom('BrandLogo');
  const Hyperlink = useAtom('Hyperlink');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('plendorInformationStylesCreator');
  // Three translations are joined with spaces in this fixed order, so a translator can change each
  // part but not move it. Each part receives the number as `points` and as `count`, which lets any
  // of them show it or follow its plural form.
  const words = ['membersEarn', 'points', 'forThisProduct'].map((key) =>
    t(`plendorInformation.${key}`, { points, count: points }),
  );

  // The arrow function around `onReadMorePress` keeps press arguments away from a callback
  // declared without any.
  return (
    <ListItem
      testID={testID}
      withDivider
      title={words.join(' ')}
      titleStyle={styles.title}
      renderLeftElement={<BrandLogo type="primary" iconSize={24} />}
      renderRightElement={
        <Hyperlink
          testID={composeTestID(testID, 'readMore')}
          size="S"
          text={t('plendorInformation.readMore')}
          style={styles.link}
          onPress={() => onReadMorePress()}
        />
      }
    />
  );
}
