/*
 * Wraps a tab's press handler so that a press first dispatches `deleteMyAccountAllUpdates` and
 * then calls the given `onPress`, if there is one.
 */
import { useDispatch } from 'react-redux';

import { deleteMyAccountAllUpdates } from '@framework/core/user/actions';

export function useMyAccountTabBarSelection<Event>({
  onPress,
}: {
  onPress?: ((event: Event) => void) | null;
}) {
  const dispatch = useDispatch();
  return {
    onPress: (event: Event) => {
      dispatch(deleteMyAccountAllUpdates());
      onPress?.(event);
    },
  };
}
