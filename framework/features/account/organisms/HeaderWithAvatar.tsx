/*
 * Shows the customer's avatar at the bottom of a two-coloured header, with the avatar and the
 * styles taken from the registry.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganism, useOrganismStyles } from '@framework/core/registry';

interface HeaderWithAvatarProps {
  firstName: string;
  lastName: string;
}

export const HeaderWithAvatar = memo(function HeaderWithAvatar({
  firstName,
  lastName,
}: HeaderWithAvatarProps): ReactNode {
  const Avatar = useOrganism('Avatar');
  const styles = useOrganismStyles('headerWithAvatarStylesCreator');

  // The band comes first because later siblings are drawn on top, so the avatar lies over it.
  return (
    <View testID="headerWithAvatar" style={styles.container}>
      <View style={styles.lowerBand} />
      <Avatar name={firstName} surname={lastName} />
    </View>
  );
});
