const { request } = require('node:http')
const { pipeline } = require('node:stream')

const WEG = '/api'
const HIER = /^(::ffff:)?127\.|^::1$/

/**
 * Hands what a page calls under its own address on to the back end, one port above: for another address a browser would
 * ask leave before each call. Answers whether it was such a call.
 */
module.exports = function weiterreichen(anfrage, antwort) {
  if (!anfrage.url.startsWith(`${WEG}/`)) return false
  // The back end shows codes to whoever develops, and to nobody else in the network.
  if (!HIER.test(anfrage.socket.remoteAddress)) {
    antwort.writeHead(403).end()
    return true
  }
  const port = anfrage.socket.localPort + 1
  const { method, headers } = anfrage
  const weiter = request({
    host: '127.0.0.1',
    port,
    path: anfrage.url.slice(WEG.length),
    method,
    headers: { ...headers, host: `localhost:${port}` },
    agent: false,
  })
  weiter.on('response', (von) => {
    const { connection: _, ...koepfe } = von.headers
    antwort.writeHead(von.statusCode, koepfe)
    pipeline(von, antwort, () => undefined)
  })
  // A back end that is away looks to the page as it would without this between them.
  weiter.on('error', () => antwort.headersSent || antwort.destroy())
  // A browser takes no answer before it has got rid of its upload.
  weiter.on('close', () => anfrage.resume())
  antwort.on('close', () => weiter.destroy())
  anfrage.pipe(weiter)
  return true
}
