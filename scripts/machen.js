const { execFileSync } = require('node:child_process')
const { copyFileSync } = require('node:fs')
const { dirname } = require('node:path')

/** Makes what is not in git: the language packages, the font of the signs, and what a cry for help sounds like. */
module.exports = () => {
  for (const skript of ['texte', 'zeichen', 'pimo/rufe']) {
    execFileSync('node', [require.resolve('tsx/cli'), `scripts/${skript}.ts`], {
      cwd: `${__dirname}/..`,
      stdio: 'inherit',
    })
  }
  // The map's renderer works beside the page in a script of its own, which no bundler finds.
  const karte = dirname(require.resolve('maplibre-gl/package.json'))
  copyFileSync(`${karte}/dist/maplibre-gl-worker.mjs`, `${__dirname}/../public/maplibre-gl-worker.mjs`)
}
