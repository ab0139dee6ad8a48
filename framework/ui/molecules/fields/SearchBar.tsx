/*
 * Wraps the text field in a bar whose leading icon is a search sign at rest and a back arrow
 * during a search. Two flags, focus and the presence of text, decide the icon, its action and what
 * stands at the end. The text itself stays with the field and the parent: it leaves through
 * `onChange` and returns as `value` inside `field`. Typing and clearing both pass through
 * `changeText`, which keeps the flag and the parent in step.
 */
import { memo, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Pressable, type StyleProp, type TextInputInstance, type ViewStyle } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { keepFieldFocus } from '@framework/platform/keepFieldFocus';
import { isAndroid } from '@framework/platform/os';
import { useLocale } from '@framework/services/hooks';

import type { TextInputProps } from '../../atoms/inputs/TextInput';
import { Text } from '../../atoms/Text';
import { useIconLabel } from '../../hooks/useIconLabel';

export interface SearchBarProps extends Pick<
  TextInputProps,
  'value' | 'placeholder' | 'autoFocus' | 'blurOnSubmit' | 'onSubmitEditing'
> {
  ref?: Ref<TextInputInstance>;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onBackButtonPress?: () => void;
  /** Shown at the end of the idle bar. */
  rightSlot?: ReactNode;
  alwaysShowBackButton?: boolean;
  /**
   * On by default. Turned off, going back leaves the text, and with it the arrow and the clear
   * button.
   */
  clearOnBackPress?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Spread last, so it wins over everything set here. A handler such as `onFocus` or
   * `onChangeText` passed this way replaces the bar's own and stops its flags from following the
   * field.
   */
  inputProps?: Partial<TextInputProps>;
}

const ANDROID_SELECTION_COLOR = 'rgba(0, 0, 0, 0.5)';

export const SearchBar = memo(function SearchBar({
  ref,
  onChange,
  onFocus,
  onBlur,
  onBackButtonPress,
  rightSlot,
  alwaysShowBackButton,
  clearOnBackPress = true,
  style,
  inputProps,
  ...field
}: SearchBarProps): ReactNode {
  const Icon = useAtom('Icon');
  const TextInput = useAtom('TextInput');
  const styles = useMoleculeStyles('searchBarStylesCreator');
  const { t, isRTL } = useLocale();
  const input = useRef<TextInputInstance>(null);
  const [focused, setFocused] = useState(false);
  const [hasText, setHasText] = useState(false);
  // The bar needs the field for its own `clear`, `blur` and `focus`, so the caller's ref is given
  // the same instance.
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(
    ref,
    () => input.current,
    [],
  );

  const backArrow = isRTL ? 'Arrow Right' : 'Arrow Left';
  // With `alwaysShowBackButton` the arrow shows at rest too, and pressing it goes back instead of
  // focusing the field.
  const isSearching = alwaysShowBackButton || hasText || focused;
  const iconName = isSearching ? backArrow : 'Search';
  const iconLabel = useIconLabel(iconName);

  function changeText(text: string) {
    setHasText(text !== '');
    onChange?.(text);
  }

  // Empties the field directly and then reports the empty text itself, without relying on the
  // field to send a change.
  function clear() {
    input.current?.clear();
    changeText('');
  }

  // The parent hears of the press first, while the text is still there; the empty text from
  // `clear` reaches `onChange` only afterwards.
  function goBack() {
    onBackButtonPress?.();
    input.current?.blur();
    if (clearOnBackPress) clear();
  }

  const clearButton = (
    <Pressable {...keepFieldFocus} role="button" style={styles.clearButton} onPress={clear}>
      <Text style={styles.clearButtonTitle}>{t('search_input.clear')}</Text>
    </Pressable>
  );

  // Text keeps the clear button at the end even without focus. An empty bar shows `rightSlot` when
  // idle and nothing there while focused.
  return (
    <TextInput
      {...field}
      ref={input}
      testID="Search_Input"
      wrapperStyle={[styles.inputWrapper, style]}
      // With a capital from the phone's keyboard, the same word would become a second recent search.
      autoCapitalize="none"
      returnKeyType="search"
      returnKeyLabel={t('search_input.return_button_label')}
      enablesReturnKeyAutomatically
      selectionColor={isAndroid ? ANDROID_SELECTION_COLOR : undefined}
      onChangeText={changeText}
      onFocus={() => {
        setFocused(true);
        // The parent may have changed `value` without any typing, so the flag catches up with it
        // here.
        setHasText(Boolean(field.value));
        onFocus?.();
      }}
      onBlur={() => {
        // `hasText` stays as it was, so a bar that still holds text keeps its back arrow after
        // losing focus.
        setFocused(false);
        onBlur?.();
      }}
      leftComponent={
        <Pressable
          {...keepFieldFocus}
          role="button"
          aria-label={iconLabel}
          hitSlop={HIT_SLOP_12}
          style={styles.leftIconContainer}
          onPress={isSearching ? goBack : () => input.current?.focus()}
        >
          <Icon name={iconName} />
        </Pressable>
      }
      rightComponent={hasText ? clearButton : !focused && rightSlot}
      {...inputProps}
    />
  );
});
