const { execFileSync } = require('node:child_process')

/** Makes what is not in git: the language packages, the font of the signs and the list of missing screens. */
module.exports = () => {
  for (const skript of ['texte', 'zeichen', 'wege']) {
    execFileSync('node', [require.resolve('tsx/cli'), `scripts/${skript}.ts`], {
      cwd: `${__dirname}/..`,
      stdio: 'inherit',
    })
  }
}
