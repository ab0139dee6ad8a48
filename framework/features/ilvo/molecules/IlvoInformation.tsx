/*
 * Shows a line of text about the programme beside its logo, with an optional link, or a
 * placeholder while the points load. Components and styles are fetched from the registry by name.
 */
import { memo, type ReactNode } from 'react';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';

export interface IlvoInformationProps {
  /** May hold a `Bold` tag. */
  text: string;
  learnMoreText?: string;
  isIlvoPointsLoading?: boolean;
  onPressLearnMore?: () => void;
  testID?: string;
}

/**
 * `memo` skips a render while the props are shallowly equal, which helps only if the caller keeps
 * `onPressLearnMore` stable.
 */
export const IlvoInformation = memo(function IlvoInformation({
  text,
  learnMoreText,
  isIlvoPointsLoading,
  onPressLearnMore,
  testID,
}: IlvoInformationProps): ReactNode {
  // These hooks must stay above the early return, since React needs the same hooks in the same
  // order on every render.
  const RectangleLoader = useAtom('RectangleLoader');
  const IconFeatureListItem = useMolecule('IconFeatureListItem');
  const styles = useMoleculeStyles('ilvoInformationStylesCreator');

  if (isIlvoPointsLoading) return <RectangleLoader width="100%" height={40} />;
  return (
    <IconFeatureListItem
      testID={testID}
      icon={{ name: 'Ilvo Logo' }}
      title={
        <Text style={styles.text}>
          <Trans defaults={text} components={{ Bold: <Text style={styles.bold} /> }} />
        </Text>
      }
      hyperlinkText={learnMoreText}
      onHyperlinkPress={onPressLearnMore}
      contentStyle={styles.content}
      hyperTextLinkStyle={styles.link}
    />
  );
});
