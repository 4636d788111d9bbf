let code: string | null = null

/** The code of a link whose inviter the person replaced by another one. */
export const einladerUeberstimmt = (): string | null => code

export function ueberstimmen(neu: string | null): void {
  code = neu
}
