/** A record with nothing missing of what `leer` has. */
export type Ganz<T, L> = Omit<T, keyof L> & { [F in keyof T & keyof L]-?: NonNullable<T[F]> }

/** Puts the value in `leer` wherever a reply has left out the field or says null, or is none at all. */
export function mitLeerem<T extends object, L extends Partial<T>>(
  satz: T | null | undefined,
  leer: L,
): Ganz<T, L> {
  const ganz: Record<string, unknown> = { ...satz }
  for (const [feld, wert] of Object.entries(leer)) ganz[feld] ??= wert
  return ganz as Ganz<T, L>
}
