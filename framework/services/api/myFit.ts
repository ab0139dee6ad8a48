/*
 * Builds the calls that read, add to, change and remove the account's saved size and styles, on
 * the GatewayClient it is given. Reading and adding can name a language through a header; changing
 * and removing cannot.
 */
import type { GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';
import type { MyFitAddition, MyFitRecord, MyFitStyleRecord } from './myFit.types';

/** The account keeps a list of styles for each language; without one, the app's own is meant. */
const inLanguage = (language?: string) =>
  language ? { headers: { 'X-Tervalo-Language': language } } : {};

export const myFitEndpoints = (http: GatewayClient) => ({
  getMyFit: (language?: string) =>
    http.get<MyFitRecord>(Paths.customerStyles, { ...aRecordWith(), ...inLanguage(language) }),

  saveMyFitData: (data: MyFitAddition, language?: string) =>
    http.post<MyFitRecord>(Paths.customerStyles, data, {
      ...aRecordWith(),
      ...inLanguage(language),
    }),

  // The style's id goes into the path, while the body holds a size or a style.
  updateMyFitData: ({
    styleId,
    data,
  }: {
    styleId: string;
    data: Pick<MyFitRecord, 'size'> | { style: MyFitStyleRecord };
  }) => http.put<MyFitRecord>([Paths.customerStyles, styleId], data, aRecordWith()),

  // Everything travels in the query, with the flag as a number: { isRemoveSize: true } gives
  // removeSize 1 and an undefined styleId, and a flag left out gives 0.
  removeMyFitData: ({
    styleId,
    isRemoveSize,
  }: {
    styleId?: string | number;
    isRemoveSize?: boolean;
  }) =>
    http.remove(Paths.customerStyles, { params: { removeSize: isRemoveSize ? 1 : 0, styleId } }),
});
