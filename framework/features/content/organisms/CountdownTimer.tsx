/*
 * Shows a running countdown of days, hours, minutes and seconds when the settings ask for one and
 * the end has not passed. The outer component turns the date parts into a number of seconds and
 * decides on visibility; Bar then counts down from that number and draws it.
 */
import { Fragment, memo, useMemo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';
import type { CountdownSettings } from '@framework/services/api/banners.types';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useCountdown } from '@framework/ui/hooks/useCountdown';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { fill, ink } from '../model/campaignStyles';
import { getCountdownSeconds, getRemainingDateTimeData } from '../model/countdown';

export interface CountdownTimerProps {
  countdown?: CountdownSettings;
  testID?: string;
}

/**
 * The order here is the order on screen. Each name is also a key into the remaining time and the
 * last part of a translation key, such as countdownTimer.days.
 */
const UNITS = ['days', 'hours', 'min', 'sec'] as const;

/**
 * The empty default lets a banner without countdown settings pass through: showCountdown is then
 * undefined and the timer stays hidden.
 */
function useCountdownTimer({
  showCountdown,
  year,
  month,
  day,
  hour,
  minute,
}: CountdownSettings = {}) {
  // The dependencies are the date parts and not the settings object, so a new object with the same
  // date keeps the seconds already computed.
  const { seconds, isExpired } = useMemo(
    () => getCountdownSeconds({ year, month, day, hour, minute }),
    [year, month, day, hour, minute],
  );
  return { seconds, isCountdownTimerVisible: showCountdown === 'show' && !isExpired };
}

/**
 * Kept apart from CountdownTimer so that useCountdown runs only while the bar is mounted; a hook
 * could not be called conditionally there.
 */
function Bar({ seconds, countdown, testID }: CountdownTimerProps & { seconds: number }): ReactNode {
  const { t } = useLocale();
  const styles = useOrganismStyles('countdownTimerStylesCreator');
  const remaining = getRemainingDateTimeData(useCountdown(seconds).countDown);
  const color = ink(countdown?.textColor);

  // The colon is drawn before every unit but the first, which gives three dividers for four units.
  return (
    <View testID={testID} role="timer" style={[styles.container, fill(countdown?.backgroundColor)]}>
      <View style={styles.row}>
        {UNITS.map((unit, position) => (
          <Fragment key={unit}>
            {position > 0 && (
              <Text
                testID={composeTestID(testID, 'divider')}
                aria-hidden
                style={[styles.value, color]}
              >
                :
              </Text>
            )}
            <View style={styles.unit}>
              <Text testID={composeTestID(testID, `${unit}Value`)} style={[styles.value, color]}>
                {remaining[unit]}
              </Text>
              <Text testID={composeTestID(testID, unit)} style={[styles.label, color]}>
                {t(`countdownTimer.${unit}`, { count: remaining[unit] })}
              </Text>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

export const CountdownTimer = memo(function CountdownTimer(props: CountdownTimerProps): ReactNode {
  const { seconds, isCountdownTimerVisible } = useCountdownTimer(props.countdown);
  return isCountdownTimerVisible && <Bar {...props} seconds={seconds} />;
});
