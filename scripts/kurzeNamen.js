/** "/_expo/static/js/web/__shared-<who shares it>-<what it holds>.js": an address with a slash of its own before it. */
const NAME = /(?<=\/)(?:__shared-[\da-f]{16}|[^/"\s]+?)-[\da-f]{32}(?=\.js)/g
const ZEICHEN = 10

/**
 * Shortens the names of a browser's scripts. The first one names them all, often several times: in full these names
 * weigh more than any screen.
 */
module.exports =
  (serialisieren) =>
  async (...alles) => {
    const ergebnis = await serialisieren(...alles)
    if (!Array.isArray(ergebnis?.artifacts)) return ergebnis
    const namen = new Map()
    for (const { filename } of ergebnis.artifacts) {
      const [lang] = filename.match(NAME) ?? []
      if (lang) namen.set(lang, lang.replace(/^__shared-[\da-f]{16}/, 's').slice(0, ZEICHEN - 32))
    }
    const kurz = (text) => text.replace(NAME, (lang) => namen.get(lang) ?? lang)
    const artifacts = ergebnis.artifacts.map((skript) => ({
      ...skript,
      filename: kurz(skript.filename),
      source: typeof skript.source === 'string' ? kurz(skript.source) : skript.source,
      metadata: JSON.parse(kurz(JSON.stringify(skript.metadata))),
    }))
    return { ...ergebnis, artifacts }
  }
