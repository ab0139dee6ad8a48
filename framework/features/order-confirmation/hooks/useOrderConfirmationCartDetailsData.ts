import { useSelector } from 'react-redux';

import { selectOrderConfirmationCartDetailsData } from '../model/selectors';

export function useOrderConfirmationCartDetailsData() {
  return { orderItemsData: useSelector(selectOrderConfirmationCartDetailsData) };
}
