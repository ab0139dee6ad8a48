import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

/** True from the screen's first focus until its closing transition has ended. */
export function useScreenIsReady(): boolean {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  // A screen that mounts again while on top gets no second focus event.
  const [isReady, setIsReady] = useState(() => navigation.isFocused());

  useEffect(() => navigation.addListener('focus', () => setIsReady(true)), [navigation]);
  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({ data }) => {
        if (data.closing) setIsReady(false);
      }),
    [navigation],
  );

  return isReady;
}
