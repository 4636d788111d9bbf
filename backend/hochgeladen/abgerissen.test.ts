import type { AddressInfo } from 'node:net'
import { connect } from 'node:net'
import { serve } from '@hono/node-server'
import sharp from 'sharp'
import { app } from '../app/app'
import { anmelden } from '../auth/sitzungen'
import { probe } from '../probe'

test.each(['/me/chats/lea-noah/medium', '/me/chats/lea-noah/dokument', '/me/fotos', '/me/stories'])(
  'an upload to %s that ends half-way leaves nothing, even when its file has come whole',
  async (weg) => {
    const { lager, zustand, chat, mitglied } = probe()
    chat(['lea', 'noah'])
    const { token } = anmelden(zustand, mitglied('lea'), 'beweis', 'Test')
    const geschrieben = [jest.spyOn(lager.dateien, 'schreiben'), jest.spyOn(lager.dateien, 'uebernehmen')]
    const { fetch } = app(lager)
    const antwort = Promise.withResolvers<Response>()
    const begonnen = Promise.withResolvers<void>()
    const server = serve({
      port: 0,
      hostname: '127.0.0.1',
      fetch: (anfrage, env) => {
        begonnen.resolve()
        antwort.resolve(fetch(anfrage, env))
        return antwort.promise
      },
    })
    await new Promise((fertig) => server.once('listening', fertig))

    const leitung = connect((server.address() as AddressInfo).port, '127.0.0.1')
    leitung.write(
      `POST ${weg} HTTP/1.1\r\nHost: velun\r\nAuthorization: Bearer ${token}\r\nContent-Length: 5000\r\n` +
        'Content-Type: multipart/form-data; boundary=teil\r\n\r\n' +
        '--teil\r\nContent-Disposition: form-data; name="datei"; filename="a.png"\r\n\r\n',
    )
    const bild = sharp({ create: { width: 400, height: 500, channels: 3, background: 'red' } })
    leitung.write(await bild.png().toBuffer())
    // The parts that say how it is to be shown are still to come.
    leitung.write('\r\n--teil\r\n')
    await begonnen.promise
    leitung.destroy()

    expect((await antwort.promise).status).toBe(400)
    expect(zustand.chats.chats['lea-noah']?.nachrichten).toEqual([])
    expect(zustand.profile.lea?.fotos).toEqual([])
    for (const eines of geschrieben) expect(eines).not.toHaveBeenCalled()
    server.close()
  },
)
