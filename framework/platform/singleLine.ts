import type { TextStyle } from 'react-native';

/** What a text of one line needs beyond `numberOfLines`. */
export const singleLineStyle: TextStyle | undefined = undefined;
