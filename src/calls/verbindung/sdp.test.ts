import { audioReihenfolge, codecReihenfolge } from './codecs'
import { grenze } from './grenze'
import type { Netz } from './netz'
import { sdpGleichlauf, sdpTunen, sdpVideoStart, startBitrate } from './sdp'

const sdp = (...zeilen: string[]) => `${zeilen.join('\r\n')}\r\n`

test.each([
  [
    'minptime=10;useinbandfec=1',
    'minptime=10;useinbandfec=1;usedtx=1;stereo=0;sprop-stereo=0;maxaveragebitrate=32000',
  ],
  [
    'stereo=1;foo;minptime=20',
    'stereo=0;foo;minptime=20;useinbandfec=1;usedtx=1;sprop-stereo=0;maxaveragebitrate=32000',
  ],
])('speech with "%s" is sent as "%s"', (vorher, nachher) => {
  const mit = (werte: string) =>
    sdp('v=0', 'm=audio 9 UDP/TLS/RTP/SAVPF 111', 'a=rtpmap:111 opus/48000/2', `a=fmtp:111 ${werte}`)
  expect(sdpTunen(mit(vorher))).toBe(mit(nachher))
  // However it came, it leaves with the line ends that engines ask for.
  expect(sdpTunen(mit(vorher).replaceAll('\r\n', '\n'))).toBe(mit(nachher))
})

test('what has nothing to tune comes back to the byte', () => {
  const ohne = 'v=0\nm=audio 9 RTP/AVP 0\na=rtpmap:0 PCMU/8000\n'
  expect([sdpTunen(ohne), sdpVideoStart(ohne, 'wlan'), sdpGleichlauf(ohne)]).toEqual([ohne, ohne, ohne])
  const fremd = sdp('m=video 9 RTP/AVP 96', 'a=rtpmap:96 theora/90000')
  expect(sdpVideoStart(fremd, 'wlan')).toBe(fremd)
})

test('each codec of the picture begins at a sensible rate, the others stay as they are', () => {
  const kopf = ['m=audio 9 X 111', 'a=rtpmap:111 opus/48000', 'm=video 9 X 96 97 98', 'a=rtpmap:96 VP8/90000']
  const mitte = ['a=rtpmap:97 rtx/90000', 'a=fmtp:97 apt=96', 'a=rtpmap:98 H264/90000']
  const raten = 'x-google-start-bitrate=300;x-google-min-bitrate=100'
  expect(
    sdpVideoStart(
      sdp(...kopf, ...mitte, 'a=fmtp:98 x-google-start-bitrate=800;packetization-mode=1'),
      'mobil',
      4,
    ),
  ).toBe(sdp(...kopf, `a=fmtp:96 ${raten}`, ...mitte, `a=fmtp:98 packetization-mode=1;${raten}`))
})

test.each([
  ['a', 'a', 'a'],
  ['-', 'b', 'b'],
  ['a', 'b', 'a'],
  ['-', '-', 'velun'],
])('sound in stream "%s" and picture in "%s" end in "%s"', (ton, bild, ziel) => {
  const mit = (eins: string, zwei: string) =>
    sdp(
      `m=audio 9 X`,
      `a=msid:${eins} t1`,
      'm=video 9 X',
      `a=msid:${zwei} t2`,
      `a=ssrc:7 msid:${zwei} t2`,
      'm=application 9 X',
      'a=msid:- t3',
    )
  expect(sdpGleichlauf(mit(ton, bild))).toBe(mit(ziel, ziel))
})

test.each<[Netz, number, boolean, number, number, number]>([
  ['wlan', 2, false, 1000, 1, 600],
  ['mobil', 1, false, 700, 1, 400],
  ['keins', 2, false, 800, 1, 500],
  ['wlan', 3, false, 700, 1.3333, 600],
  ['mobil', 5, false, 300, 2, 300],
  ['mobil', 2, true, 400, 1.5, 400],
  ['wlan', 5, true, 150, 4, 500],
])(
  'on "%s" with %i people, saving %s, the picture takes %i kbit/s',
  (netz, personen, spar, kbps, teiler, start) => {
    expect(grenze(netz, personen, spar)).toMatchObject({
      maxBitrate: kbps * 1000,
      scaleResolutionDownBy: teiler,
    })
    expect(startBitrate(netz, personen).start).toBe(start)
  },
)

test('codecs: first what every phone can do, last what repairs', () => {
  const h264 = (sdpFmtpLine: string) => ({ mimeType: 'video/H264', sdpFmtpLine })
  const [rtx, av1, vp8, neu] = ['rtx', 'AV1', 'VP8', 'h265'].map((name) => ({ mimeType: `video/${name}` }))
  const alt = h264('packetization-mode=0;profile-level-id=42e01f')
  const hoch = h264('packetization-mode=1;profile-level-id=640c1f')
  const basis = h264('packetization-mode=1;profile-level-id=42E01F')
  expect(codecReihenfolge([rtx, neu, av1, alt, hoch, basis, vp8] as never)).toEqual([
    vp8,
    basis,
    hoch,
    alt,
    av1,
    neu,
    rtx,
  ])
  const [opus, red, pcmu] = ['opus', 'red', 'PCMU'].map((name) => ({ mimeType: `audio/${name}` }))
  expect(audioReihenfolge([pcmu, opus, red] as never)).toEqual([red, opus, pcmu])
  expect(audioReihenfolge([pcmu, red] as never)).toEqual([pcmu, red])
})
