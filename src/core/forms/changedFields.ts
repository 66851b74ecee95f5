/** The fields of a form that stand otherwise elsewhere: as it was opened, or as it is stored. */
export const changedFields = <Values extends object>(
  typed: Partial<Values>,
  other: Partial<Values>,
) =>
  Object.fromEntries(
    Object.entries(typed).filter(([field, value]) => !isSame(value, other[field as keyof Values])),
  ) as Partial<Values>;

export const isSame = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);
