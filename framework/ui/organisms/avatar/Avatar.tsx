/*
 * Draws a round avatar with initials, an optional photo over them, and a progress ring, icons and
 * a percentage badge. The size prop selects one style entry, whose numbers also go to
 * CircularProgress, so circle and ring are measured from the same source. The photo is laid over
 * the initials, which are seen when there is no URL or loading fails.
 */
import { memo, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import type { IconName } from '../../theme/iconNames';
import { CircularProgress } from './CircularProgress';

/**
 * Each key is also a style name in avatarStylesCreator; normal and small need a matching
 * normalText and smallText there as well.
 */
export const AVATAR_SIZES = { big: 'big', normal: 'normal', small: 'small' } as const;

export interface AvatarProps {
  name?: string;
  surname?: string;
  profileImageUrl?: string;
  backgroundColor?: string;
  size?: keyof typeof AVATAR_SIZES;
  progress?: number;
  /**
   * Colours both the ring and the percentage badge.
   */
  progressColor?: string;
  badgeIcon?: IconName;
  editIcon?: IconName;
  backdrop?: boolean;
  topIcon?: IconName;
}

/**
 * Name and Surname give "N S"; with both left out only the space remains.
 */
const getFullNameFirstLetters = (name = '', surname = '') =>
  `${name.charAt(0)} ${surname.charAt(0)}`;

export const Avatar = memo(function Avatar({
  name,
  surname,
  profileImageUrl,
  backgroundColor,
  size = AVATAR_SIZES.big,
  progress = 0,
  progressColor,
  badgeIcon,
  editIcon,
  backdrop,
  topIcon,
}: AvatarProps): ReactNode {
  const Icon = useAtom('Icon');
  const Image = useAtom('Image');
  const styles = useOrganismStyles('avatarStylesCreator');
  const [hasImageFailed, setHasImageFailed] = useState(false);
  const circle = styles[size];

  // The badges and the top icon stand outside CircularProgress because its content view clips
  // whatever passes the circle. Within the circle, later children cover earlier ones, so the
  // backdrop and the edit icon lie over the photo. The big size adds no text style, as the base
  // one already holds its font.
  return (
    <View>
      <CircularProgress
        circularSize={circle.width}
        lineWidth={circle.borderWidth}
        padding={circle.padding}
        progress={progress}
        progressColor={progressColor}
      >
        <View style={[styles.container, circle]}>
          <View style={[styles.innerContainer, !!backgroundColor && { backgroundColor }]}>
            <Text
              numberOfLines={1}
              allowFontScaling={false}
              style={[styles.text, size !== 'big' && styles[`${size}Text`]]}
            >
              {getFullNameFirstLetters(name, surname)}
            </Text>
            {!!profileImageUrl && !hasImageFailed && (
              <Image
                source={{ uri: profileImageUrl }}
                style={styles.image}
                onErrorHandler={() => setHasImageFailed(true)}
              />
            )}
            {backdrop && <View style={styles.backdropShadow} />}
            {editIcon && (
              <View style={styles.editIcon}>
                <Icon name={editIcon} size={16} />
              </View>
            )}
          </View>
        </View>
      </CircularProgress>
      {badgeIcon && (
        <View style={styles.badge}>
          <Icon name={badgeIcon} size={16} />
        </View>
      )}
      {progress !== 0 && (
        <View style={[styles.badge, styles.badgeTextContainer, { backgroundColor: progressColor }]}>
          <Text style={styles.badgeText}>{`${progress}%`}</Text>
        </View>
      )}
      {topIcon && (
        <View style={styles.crown}>
          <Icon name={topIcon} size={24} />
        </View>
      )}
    </View>
  );
});
