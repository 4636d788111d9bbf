import { sha256 } from './sha256'

/** Screens ask at every draw, and mostly for the same. */
let zuletzt: { token: string; kennung: string } | undefined

function kennung(token: string): string {
  if (token !== zuletzt?.token) {
    const worte = [...sha256(token).subarray(0, 4)]
    zuletzt = { token, kennung: `${worte.map((wort) => wort.toString(16).padStart(8, '0')).join('')}/` }
  }
  return zuletzt.kennung
}

/** The drawers of tokens that go on with an earlier one's. */
const uebergeben = new Map<string, string>()

/**
 * Under it lies what this device keeps for the account that has signed in with this token, and is gone with the
 * sign-in. The token can't be told from it.
 */
export function kontofach(token: string): string {
  const eigenes = kennung(token)
  return uebergeben.get(eigenes) ?? eigenes
}

/** The account behind this token has that drawer. The answer is what `fachMerken` needs to know it again. */
export function fachGeben(token: string, fach: string): string {
  uebergeben.set(kennung(token), fach)
  return kennung(token) + fach
}

export function fachMerken(uebergabe: string | null): void {
  const [wer, fach] = uebergabe?.split('/') ?? []
  if (wer && fach) uebergeben.set(`${wer}/`, `${fach}/`)
}
