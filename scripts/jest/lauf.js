// Jest gives a worker half a second to end. Node frees its large memory piece by piece and needs longer on a
// busy machine, which reads as a leak; ended here, the system frees it at once. Only a worker: on one core the
// tests run in Jest's own process, which sets its exit code as it ends.
if (require.main?.filename.includes('jest-worker')) process.once('exit', () => process.exit())

module.exports = require('jest-circus/runner')
