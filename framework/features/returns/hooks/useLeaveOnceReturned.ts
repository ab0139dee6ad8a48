import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { sendOrderReturnRequest } from '@framework/features/orders/model/actions';
import { useOrderId } from '@framework/features/orders/shared/useOrderSelector';

/**
 * Leads to the order once its return is created: the shopper may have gone back to any step, or opened a page
 * above it, while the return was being sent.
 */
export function useLeaveOnceReturned(isSender = () => false): void {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const id = useOrderId();
  const [isReturned, setIsReturned] = useState(false);

  useOnRequestSuccess(sendOrderReturnRequest, (_, returnedId) => {
    if (returnedId === id) setIsReturned(true);
  });
  const leave = useStaticCallback(() => {
    if (!isSender()) navigation.navigate('orderDetails', { orderNumber: id });
  });
  useEffect(() => {
    if (isReturned && isFocused) leave();
  }, [isReturned, isFocused, leave]);
}
