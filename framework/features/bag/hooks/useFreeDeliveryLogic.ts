/*
 * Supplies the free delivery data together with the Plendor details, and requests the former
 * whenever the store holds null for it.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { selectPlendorDetails } from '@framework/features/plendor/model/selectors';

import { fetchFreeDeliveryDataRequest } from '../model/actions';
import { selectFreeDeliveryData } from '../model/selectors';

export function useFreeDeliveryLogic() {
  const dispatch = useDispatch();
  const freeDeliveryData = useSelector(selectFreeDeliveryData);
  const isMissing = freeDeliveryData === null;

  // Depending on the boolean keeps other renders from sending the request again.
  useLayoutEffect(() => {
    if (isMissing) dispatch(fetchFreeDeliveryDataRequest());
  }, [dispatch, isMissing]);

  return { freeDeliveryData, plendorDetailsData: useSelector(selectPlendorDetails) };
}
