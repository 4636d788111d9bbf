// Rules of this code base that neither the compiler nor the linter knows.
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import ts from 'typescript'
import { FEHLENDES, FEHLT_HANDYS } from './fehlendes'

const alleDateien = (ordner: string) =>
  readdirSync(ordner, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => join(ordner, name))

const dateienIn = (ordner: string) => alleDateien(ordner).filter((name) => !/\.test\.tsx?$/.test(name))

const dateien = dateienIn('src')

/** More than this and nobody finds a file by looking. */
const MAX_DATEIEN = 25

/** What these parts of the app may stand on; everything else stands on them. */
const GRUND: Record<string, string[]> = { platform: ['platform'], shell: ['shell', 'platform', 'texts'] }

/** Folders that lean on each other, by the alphabet; no others may. Types are free: they load nothing. */
const PAARE: Record<string, string> = {
  'app start': 'the frame fetches the first screens ahead',
  'calls chats': 'a chat calls, and whoever looks for somebody to call finds those of their chats',
  'chats friends': 'a chat asks for friendship, and a person leads to the chat',
  'profile promoter': 'the account shows what the member is to the programme, whose area shows the account',
  'pimo profile': 'Pimo fills in the profile, which shows what Pimo knows',
}

const DEUTSCH = /\b(bitte|das|dein|deine|dich|dir|diese[rsmn]?|du|ein|eine|ist|nicht|und|wir)\b/i

const EXPORT = /^export (?:async )?(?:const|function|type|interface|class) ([\w$]+)/gm

const quellen = new Map(dateien.map((datei) => [datei, lesen(datei)]))
const verstoesse = [...quellen].flatMap(([datei, quelle]) => verstoesseIn(datei, quelle))

for (const [datei, quelle] of quellen) {
  const web = quellen.get(datei.replace(/\.(tsx?)$/, '.web.$1'))
  if (!web) continue
  const fehlend = exporte(quelle).filter((name) => !exporte(web).includes(name))
  if (fehlend.length) verstoesse.push(`${datei}: its browser side lacks ${fehlend.join(', ')}`)
}

for (const [ordner, drin] of Map.groupBy([...dateien, ...dateienIn('backend')].filter(zaehlt), dirname)) {
  if (drin.length > MAX_DATEIEN) verstoesse.push(`${ordner}: ${drin.length} files, to be divided`)
}

const pfeile = new Set([...quellen].flatMap(([datei, quelle]) => pfeileVon(datei, quelle)))
const gegenseitig = [...pfeile].filter((pfeil) => {
  const [von = '', nach = ''] = pfeil.split(' ')
  return von < nach && pfeile.has(`${nach} ${von}`)
})
for (const paar of gegenseitig) {
  if (!PAARE[paar])
    verstoesse.push(`src: ${paar.replace(' ', ' and ')} import each other; what both need is below them`)
}
for (const paar of Object.keys(PAARE)) {
  if (!gegenseitig.includes(paar)) verstoesse.push(`scripts/regeln.ts: ${paar} no longer import each other`)
}

for (const name of readdirSync('backend', { recursive: true, encoding: 'utf8' })) {
  if (!/(?<!\.test)\.ts$/.test(name) || name === 'uhr.ts') continue
  // The clock can be moved, and a restart forgets what waits.
  if (/\bDate\.now\(|\bnew Date\(\)|\bsetTimeout\(/.test(readFileSync(join('backend', name), 'utf8'))) {
    verstoesse.push(`${join('backend', name)}: the time is jetzt(), and what falls due is found by it`)
  }
}

for (const name of readdirSync('backend', { recursive: true, encoding: 'utf8' })) {
  // Demo members speak German, the development page too, and the translator of messages knows it.
  if (!/(?<!\.test)\.ts$/.test(name) || /^(saat|dev)\b|\bsaetze\.ts$/.test(name)) continue
  verstoesse.push(...nurDeutsch(join('backend', name)))
}

// By their words alone: a name that stands elsewhere for something else counts as used.
const genannt = new Map<string, number>()
for (const datei of ['metro.config.js', ...['src', 'backend', 'scripts', 'e2e'].flatMap(alleDateien)]) {
  for (const wort of new Set(readFileSync(datei, 'utf8').match(/[\w$]+/g))) {
    genannt.set(wort, (genannt.get(wort) ?? 0) + 1)
  }
}
for (const datei of [...dateien, ...dateienIn('backend')]) {
  for (const [, name = ''] of readFileSync(datei, 'utf8').matchAll(EXPORT)) {
    if (genannt.get(name) === 1) verstoesse.push(`${datei}: exports ${name}, which no other file names`)
  }
}

for (const verstoss of verstoesse) console.error(verstoss)
process.exit(verstoesse.length ? 1 : 0)

/** Whole sentences for a member that `t` doesn't know. */
function nurDeutsch(datei: string): string[] {
  const gefunden: string[] = []
  const besuchen = (knoten: ts.Node) => {
    if (ts.isCallExpression(knoten) && knoten.expression.getText() === 't') return
    if (ts.isTaggedTemplateExpression(knoten)) return
    const text = ts.isStringLiteralLike(knoten) || ts.isTemplateExpression(knoten) ? knoten.getText() : ''
    if (DEUTSCH.test(text) && /\p{L} .*[.!?]['"`]$/su.test(text)) {
      gefunden.push(
        `${datei}: ${text.slice(0, 60)} … is German for everybody; \`t\` speaks the member's language`,
      )
    }
    knoten.forEachChild(besuchen)
  }
  besuchen(lesen(datei))
  return gefunden
}

function lesen(datei: string): ts.SourceFile {
  return ts.createSourceFile(datei, readFileSync(datei, 'utf8'), ts.ScriptTarget.Latest, true)
}

/** A route's place is its address, a text's its namespace; a browser's side belongs to the file beside it. */
function zaehlt(datei: string): boolean {
  return !/^src.(app|texts)\b/.test(datei) && !/\.web\.tsx?$/.test(datei)
}

/** The part of the app that an import reaches into; none for a package. */
function teil(datei: string, ort: string): string | undefined {
  const weg = ort.startsWith('.') ? join(dirname(datei), ort) : ort.replace(/^@\//, 'src/')
  return /^src[\\/]([^\\/]+)/.exec(weg)?.[1]
}

/** From a subsystem to those whose values it imports, now or later. */
function pfeileVon(datei: string, quelle: ts.SourceFile): string[] {
  const nurTypen = quelle.statements.flatMap((satz) =>
    ts.isImportDeclaration(satz) && satz.importClause?.isTypeOnly ? [satz.moduleSpecifier.getStart()] : [],
  )
  const von = teil(datei, './')
  return ts.preProcessFile(quelle.text).importedFiles.flatMap(({ fileName, pos }) => {
    const nach = teil(datei, fileName)
    return nach && nach !== von && !nurTypen.includes(pos) ? [`${von} ${nach}`] : []
  })
}

function verstoesseIn(datei: string, quelle: ts.SourceFile): string[] {
  const gefunden: string[] = []
  const melden = (knoten: ts.Node, regel: string) => {
    const { line } = quelle.getLineAndCharacterOfPosition(knoten.getStart())
    gefunden.push(`${datei}:${line + 1}: ${regel}`)
  }
  const eigener = teil(datei, './') ?? ''
  const grund = GRUND[eigener]
  for (const { fileName: ort } of ts.preProcessFile(quelle.text).importedFiles) {
    const fremder = teil(datei, ort)
    if (grund && fremder && !grund.includes(fremder)) {
      gefunden.push(`${datei}: src/${eigener} stands below src/${fremder}, and imports nothing of it`)
    }
  }
  const besuchen = (knoten: ts.Node, inFunktion: boolean) => {
    if (ts.isPropertyAccessExpression(knoten)) {
      const ausdruck = knoten.getText()
      if (ausdruck === 'Platform.OS' && !datei.startsWith(join('src', 'platform'))) {
        melden(knoten, 'Platform.OS stands in src/platform alone')
      }
      if (knoten.expression.getText() === 'F' && !inFunktion) {
        melden(knoten, 'a colour of F read at module level misses the next theme')
      }
      if (fehlt(knoten))
        melden(knoten, `some phones or browsers lack ${knoten.name.text} (scripts/fehlendes.ts)`)
    }
    if (ts.isCallExpression(knoten) && ['api', 'apiForm', 'useDaten'].includes(knoten.expression.getText())) {
      const [weg] = knoten.arguments
      if (weg && (ts.isTemplateExpression(weg) || istSumme(weg))) {
        melden(weg, 'a REST path with values in it is built with `pfad`')
      }
    }
    knoten.forEachChild((kind) => besuchen(kind, inFunktion || ts.isFunctionLike(knoten)))
  }
  besuchen(quelle, false)
  return gefunden
}

function fehlt({ expression, name }: ts.PropertyAccessExpression): boolean {
  const traeger = expression.getText().replace(/^(globalThis|window)\./, '')
  return [FEHLENDES, FEHLT_HANDYS].flatMap(Object.entries<string[]>).some(([wo, namen]) => {
    if (!namen.includes(name.text)) return false
    // Arrays have functions of the same names.
    if (wo === 'Iterator.prototype') return /\.(entries|keys|values)\(\)$/.test(traeger)
    return wo.endsWith('.prototype') || wo === traeger
  })
}

function istSumme(knoten: ts.Node): boolean {
  return ts.isBinaryExpression(knoten) && knoten.operatorToken.kind === ts.SyntaxKind.PlusToken
}

/** Names of values only: a type has no browser side. */
function exporte(quelle: ts.SourceFile): string[] {
  return quelle.statements.flatMap((satz) => {
    const exportiert =
      ts.canHaveModifiers(satz) && ts.getModifiers(satz)?.some((m) => m.kind === ts.SyntaxKind.ExportKeyword)
    if (!exportiert) return []
    if (ts.isVariableStatement(satz)) return satz.declarationList.declarations.map((d) => d.name.getText())
    return ts.isFunctionDeclaration(satz) && satz.name ? [satz.name.text] : []
  })
}
