import ts from 'typescript'

/** One text that a call of `t` can ask for. */
export interface Aufruf {
  ort: string
  schluessel: string
  /** Unknown when the code computes it. */
  vorgabe?: string
  /** Names of the values passed; unknown when they come from elsewhere. */
  werte?: string[]
}

export interface Fundstellen {
  aufrufe: Aufruf[]
  /** Where a call of `t` puts its key together, and how that key begins. */
  berechnete: { ort: string; anfang: string }[]
  /** Whether the code holds this key, or the fixed parts from which it computes it. */
  liest: (schluessel: string) => boolean
  /** Whether each place that reads this key holds its German text too. */
  kommtAus: (schluessel: string) => boolean
}

/** With `nurAufrufe` a key counts as read in a call of `t` alone, not wherever its letters stand. */
export function fundstellen(dateien: { pfad: string; quelle: string }[], nurAufrufe = false): Fundstellen {
  const aufrufe: Aufruf[] = []
  const berechnete: Fundstellen['berechnete'] = []
  const woertlich = new Map<string, number>()
  const muster = new Set<string>()

  for (const { pfad, quelle } of dateien) {
    const datei = ts.createSourceFile(pfad, quelle, ts.ScriptTarget.Latest, true)
    const besuche = (knoten: ts.Node, zaehlt: boolean): void => {
      if (istAufruf(knoten)) {
        const zeile = datei.getLineAndCharacterOfPosition(knoten.getStart()).line + 1
        const ort = `${pfad}:${zeile}`
        aufrufe.push(...gelesen(knoten, ort))
        berechnete.push(...anfaenge(knoten.arguments[0]).map((anfang) => ({ ort, anfang })))
      }
      if (zaehlt && ts.isStringLiteralLike(knoten)) {
        woertlich.set(knoten.text, (woertlich.get(knoten.text) ?? 0) + 1)
        // The fixed part of a key, kept in a table: 'kat.' or 'ka.av_k_'.
        if (/^[a-z]\w*\.(.*[._])?$/.test(knoten.text)) muster.add(`${ausdruck(knoten.text)}\\w+`)
      }
      if (zaehlt && ts.isTemplateExpression(knoten) && /^[a-z]\w*\./.test(knoten.head.text)) {
        const rest = knoten.templateSpans.map((teil) => `\\w+${ausdruck(teil.literal.text)}`)
        muster.add(ausdruck(knoten.head.text) + rest.join(''))
      }
      ts.forEachChild(knoten, (kind) => besuche(kind, zaehlt || istAufruf(knoten)))
    }
    besuche(datei, !nurAufrufe)
  }

  const berechnet = new RegExp(`^(${[...muster].join('|')})$`)
  const mitText = Map.groupBy(
    aufrufe.filter(({ vorgabe }) => vorgabe),
    ({ schluessel }) => schluessel,
  )
  return {
    aufrufe,
    berechnete,
    liest: (schluessel) => woertlich.has(schluessel) || berechnet.test(schluessel),
    kommtAus: (schluessel) =>
      (mitText.get(schluessel)?.length ?? 0) >= (woertlich.get(schluessel) ?? 1) &&
      !berechnet.test(schluessel),
  }
}

const istAufruf = (knoten: ts.Node): knoten is ts.CallExpression =>
  ts.isCallExpression(knoten) && ts.isIdentifier(knoten.expression) && knoten.expression.text === 't'

const ausdruck = (text: string) => text.replace(/[^\w\s]/g, '\\$&')

function gelesen({ arguments: [erstes, zweites, drittes] }: ts.CallExpression, ort: string): Aufruf[] {
  const schluessel = moeglich(erstes)
  const vorgaben = moeglich(zweites)
  const werte = drittes ? namen(drittes) : []
  return schluessel.flatMap((einer, stelle) => {
    // t(an ? 'a.an' : 'a.aus', an ? 'An' : 'Aus') reads two texts, each with its own default.
    const eigene = vorgaben.length === schluessel.length ? vorgaben.slice(stelle, stelle + 1) : vorgaben
    if (!eigene.length) return { ort, schluessel: einer, werte }
    return eigene.map((vorgabe) => ({ ort, schluessel: einer, vorgabe, werte }))
  })
}

/** The texts that an expression can stand for, as far as they are written out. */
function moeglich(knoten?: ts.Expression): string[] {
  if (!knoten) return []
  if (ts.isStringLiteralLike(knoten)) return [knoten.text]
  if (ts.isParenthesizedExpression(knoten)) return moeglich(knoten.expression)
  if (ts.isConditionalExpression(knoten)) return [...moeglich(knoten.whenTrue), ...moeglich(knoten.whenFalse)]
  return []
}

/** How the keys begin that an expression puts together. */
function anfaenge(knoten?: ts.Expression): string[] {
  if (!knoten) return []
  if (ts.isTemplateExpression(knoten)) return [knoten.head.text]
  if (ts.isParenthesizedExpression(knoten)) return anfaenge(knoten.expression)
  if (ts.isConditionalExpression(knoten)) return [...anfaenge(knoten.whenTrue), ...anfaenge(knoten.whenFalse)]
  if (!ts.isBinaryExpression(knoten)) return []
  return ts.isStringLiteralLike(knoten.left) ? [knoten.left.text] : anfaenge(knoten.left)
}

function namen(werte: ts.Expression): string[] | undefined {
  if (!ts.isObjectLiteralExpression(werte) || werte.properties.some(ts.isSpreadAssignment)) return undefined
  return werte.properties.flatMap((wert) => (wert.name ? wert.name.getText().replace(/['"]/g, '') : []))
}
