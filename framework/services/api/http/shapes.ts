/** Tells an endpoint's answer from, say, a proxy's page or an empty body that came with a 200. */
export interface ExpectedShape {
  isExpected?: (body: unknown) => boolean;
}

export const aList: ExpectedShape = { isExpected: Array.isArray };

export const aRecordWith = (...fields: string[]): ExpectedShape => ({
  isExpected: (body) =>
    typeof body === 'object' &&
    body !== null &&
    fields.every((field) => Reflect.get(body, field) != null),
});

export const aCart = aRecordWith('cart', 'totals');
