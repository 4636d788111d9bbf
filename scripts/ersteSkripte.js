const { createHash } = require('node:crypto')

/**
 * What a first screen shares with others comes in some thirty small scripts, and a browser takes longer to begin each
 * than to read it. So a start gets all of its own in one, after which the loader holds the small ones for loaded. What
 * may begin by itself once the screen stands (`danach`) comes in one script a group.
 */
module.exports =
  (serialisieren, starts) =>
  async (...alles) => {
    const ergebnis = await serialisieren(...alles)
    const eintritt = ergebnis?.artifacts?.find(({ metadata }) => metadata.entryChunks)
    if (!eintritt) return ergebnis
    const braucht = Object.entries(eintritt.metadata.entryChunks)
    const skripte = (datei) => braucht.find(([eine]) => eine.endsWith(`/src${datei}`))[1]
    let { artifacts } = ergebnis
    for (const { seiten, danach } of starts) {
      const erstes = inEinem(artifacts, seiten.map(skripte))
      artifacts = danach.reduce(
        (bisher, gruppe) => inEinem(bisher, gruppe.map(skripte), erstes).artifacts,
        erstes.artifacts,
      )
    }
    return { ...ergebnis, artifacts }
  }

/**
 * Adds one script with all that these lists name, and lets whoever asks for such a list ask for it. What the script
 * before it holds already is not in it again.
 */
function inEinem(artifacts, listen, davor = { namen: [] }) {
  const namen = [...new Set(listen.flat())].filter((name) => !davor.namen.includes(name))
  const finden = (name) => artifacts.find(({ filename }) => filename === name)
  const quellen = namen.map((name) => finden(name).source.replace(/\n\/\/# .*/g, ''))
  const geladen = `${adressen(namen)}.forEach(f=>__expo_chunk_completion__.add(new URL(f,document.baseURI).href))`
  const source = [...quellen, geladen].join('\n')

  const zeichen = createHash('sha256').update(source).digest('hex').slice(0, 10)
  const filename = namen[0].replace(/[^/]+$/, `start-${zeichen}.js`)
  const neu = [{ ...finden(namen[0]), filename, source }]
  const karten = namen.map((name) => finden(`${name}.map`)).filter(Boolean)
  if (karten.length)
    neu.push({ ...karten[0], filename: `${filename}.map`, source: eineKarte(karten, quellen) })

  const statt = (liste) =>
    liste.some((name) => davor.namen.includes(name)) ? [davor.filename, filename] : [filename]
  const fragen = (text) =>
    listen.reduce((t, liste) => t.replaceAll(adressen(liste), adressen(statt(liste))), text)
  const bisher = artifacts.map((eines) =>
    eines.type === 'js' ? { ...eines, source: fragen(eines.source) } : eines,
  )
  return { artifacts: [...bisher, ...neu], namen, filename }
}

const adressen = (namen) => JSON.stringify(namen.map((name) => `/${name}`))

function eineKarte(karten, quellen) {
  let zeile = 0
  const sections = karten.flatMap(({ source }, i) => {
    const hier = zeile
    zeile += quellen[i].split('\n').length
    return JSON.parse(source).sections.map(({ offset, map }) => ({
      offset: { ...offset, line: offset.line + hier },
      map,
    }))
  })
  return JSON.stringify({ version: 3, sections })
}
