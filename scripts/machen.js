const { execFileSync } = require('node:child_process')

/** Makes what is not in git: the language packages and the font of the signs. */
module.exports = () => {
  for (const skript of ['texte', 'zeichen']) {
    execFileSync('node', [require.resolve('tsx/cli'), `scripts/${skript}.ts`], {
      cwd: `${__dirname}/..`,
      stdio: 'inherit',
    })
  }
}
