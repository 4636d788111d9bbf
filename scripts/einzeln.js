const { readdirSync, readFileSync } = require('node:fs')
const { dirname, join, relative } = require('node:path')

const MODULE = join(__dirname, '../node_modules')
const TEILE_VON_WEB = readdirSync(join(MODULE, 'react-native-web/dist/exports'))

/** Libraries whose entry file only passes on what its neighbours export. */
const SAMMLER = ['@tanstack/react-query', '@tanstack/query-core']

/**
 * Takes from a library the parts that are named, where a browser would else load all of it with the first screen.
 * Expo's tree shaking would do the same, and take ten times as long.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    Program(path) {
      // Expo's packages come compiled: `_reactnative().View`.
      const ganzes = path.scope.getBinding('_reactnative')
      if (!ganzes?.path.isFunctionDeclaration()) return
      const stellen = ganzes.referencePaths.map((stelle) => stelle.parentPath.parentPath)
      const einzeln = (stelle) =>
        stelle.isMemberExpression({ computed: false }) && TEILE_VON_WEB.includes(stelle.node.property.name)
      if (!stellen.every(einzeln)) return
      for (const stelle of stellen) {
        const weg = t.stringLiteral(`react-native-web/dist/exports/${stelle.node.property.name}`)
        const teil = t.callExpression(t.identifier('require'), [weg])
        stelle.replaceWith(t.memberExpression(teil, t.identifier('default')))
      }
      ganzes.path.remove()
    },
    ImportDeclaration(path, { filename }) {
      const { source, specifiers } = path.node
      if (!SAMMLER.includes(source.value)) return
      const orte = specifiers.map(({ imported }) => imported && teile(source.value).get(imported.name))
      if (!orte.length || !orte.every(Boolean)) return
      path.replaceWithMultiple(
        specifiers.map((name, i) => {
          // Relative, as the bundler shares its cache between copies of the project.
          const weg = relative(dirname(filename), orte[i]).replaceAll('\\', '/')
          return t.importDeclaration([name], t.stringLiteral(weg.startsWith('.') ? weg : `./${weg}`))
        }),
      )
    },
  },
})

const bekannt = new Map()

/** Which file holds each name that the library exports. */
function teile(paket) {
  if (!bekannt.has(paket)) {
    const ordner = join(MODULE, paket, 'build/modern')
    const index = readFileSync(join(ordner, 'index.js'), 'utf8')
    const orte = new Map()
    for (const [, andere] of index.matchAll(/export \* from "([^"]+)"/g))
      for (const [name, ort] of teile(andere)) orte.set(name, ort)
    for (const [, namen, datei] of index.matchAll(/import \{ ([^}]+) \} from "(\.[^"]+)"/g))
      for (const name of namen.split(', ')) orte.set(name, join(ordner, datei))
    bekannt.set(paket, orte)
  }
  return bekannt.get(paket)
}
