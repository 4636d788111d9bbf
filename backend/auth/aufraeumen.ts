/** Drops what has run out: numbers and addresses of strangers are no longer ours to keep. */
export function aufraeumen(tabelle: Record<string, { bis: number }>): void {
  const jetzt = Date.now()
  for (const [schluessel, { bis }] of Object.entries(tabelle)) if (bis < jetzt) delete tabelle[schluessel]
}
