import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { sendOrderReturnRequest } from '@framework/features/orders/model/actions';
import { selectOrderData } from '@framework/features/orders/model/selectors';

/** She may be at any step again when the return that she sent before going back is created. */
export function useLeaveOnceReturned(isSender = () => false): void {
  const navigation = useAppNavigation();
  const { id } = useSelector(selectOrderData);

  useOnRequestSuccess(sendOrderReturnRequest, (_, returnedId) => {
    if (returnedId === id && navigation.isFocused() && !isSender())
      navigation.navigate('orderDetails', { orderNumber: id });
  });
}
