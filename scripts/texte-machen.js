const { execFileSync } = require('node:child_process')

/** Makes the language packages, which are not in git. */
module.exports = () =>
  execFileSync('node', [require.resolve('tsx/cli'), 'scripts/texte.ts'], {
    cwd: `${__dirname}/..`,
    stdio: 'inherit',
  })
