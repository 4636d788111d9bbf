/** Texts that hold a row for each of these keys, next to any others. */
export type MitZeilen<Schluessel extends string> = Readonly<
  Record<Schluessel, string> & Record<string, string>
>
