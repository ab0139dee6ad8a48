import type { GatewayClient } from './gateway/request';
import { Paths } from './Paths';
import type { MyFitAddition, MyFitRecord, MyFitStyleRecord } from './myFit.types';

export const myFitEndpoints = (http: GatewayClient) => ({
  getMyFit: () => http.get<MyFitRecord>(Paths.customerStyles),

  saveMyFitData: (data: MyFitAddition) => http.post<MyFitRecord>(Paths.customerStyles, data),

  updateMyFitData: ({
    styleId,
    data,
  }: {
    styleId: string;
    data: Pick<MyFitRecord, 'size'> | { style: MyFitStyleRecord };
  }) => http.put<MyFitRecord>([Paths.customerStyles, styleId], data),

  removeMyFitData: ({
    styleId,
    isRemoveSize,
  }: {
    styleId?: string | number;
    isRemoveSize?: boolean;
  }) =>
    http.remove(Paths.customerStyles, { params: { removeSize: isRemoveSize ? 1 : 0, styleId } }),
});
