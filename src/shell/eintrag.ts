/** An entry by a name from outside, which may be that of something every object has: "constructor". */
export const eintrag = <T>(tabelle: Readonly<Record<string, T>>, name: unknown): T | undefined =>
  typeof name === 'string' && Object.hasOwn(tabelle, name) ? tabelle[name] : undefined
