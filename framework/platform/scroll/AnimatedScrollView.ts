/*
 * Wraps the platform's ScrollView so that Reanimated can animate its props.
 */
import Animated from 'react-native-reanimated';

import { ScrollView } from './ScrollView';

export const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);
