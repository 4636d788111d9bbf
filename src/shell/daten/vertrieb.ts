type Vertrieb = 'appstore' | 'play' | 'apk'

export function vertriebBestimmen(system: string, kanal: string): Vertrieb {
  if (system === 'ios') return 'appstore'
  return kanal.trim().toLowerCase() === 'apk' ? 'apk' : 'play'
}
