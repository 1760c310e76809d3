/** Only a missing value and the empty text are empty: 0, false, {} and [] are not. */
export const isEmpty = (value: unknown): value is null | undefined | '' =>
  value === null || value === undefined || value === '';

export const isNotEmpty = (value: unknown): boolean => !isEmpty(value);

export const isAnyEmpty = (...values: unknown[]): boolean => values.some(isEmpty);
