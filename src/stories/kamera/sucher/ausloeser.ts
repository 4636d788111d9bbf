/**
 * What the shutter is at:
 * - `gedrueckt`: a finger lies on it, and may still mean a photo
 * - `fragt`: the member is asked for the microphone
 * - `wartet`: a film is wanted, and the camera gets ready for it
 * - `stoppt`: the film is over, and its file on the way
 * - `zaehlt`: down to a photo
 */
export type Phase = 'ruht' | 'gedrueckt' | 'fragt' | 'wartet' | 'filmt' | 'stoppt' | 'zaehlt' | 'knipst'

interface Ausloeser {
  phase: Phase
  /** Seconds until the photo. */
  noch: number
}

export type Ereignis =
  | 'druecken'
  | 'loslassen'
  /** The finger lies there for long enough to mean a film. */
  | 'gehalten'
  /** Whoever can't hold it, as with a screen reader. */
  | 'tippen'
  /** The microphone is allowed just now, or refused. */
  | 'erlaubt'
  | 'verweigert'
  /** The camera can film; also when it has taken too long to say so. */
  | 'bereit'
  | 'sekunde'
  /** The photo or the film is there, or failed. */
  | 'fertig'
  /** A call rings, or the app goes out of sight. */
  | 'unterbrochen'

export interface Umstaende {
  /** Seconds before a photo. */
  timer: number
  mikrofon: boolean
}

/** What is to be done with it. */
export type Tat = 'knipsen' | 'fragen' | 'filmen' | 'stoppen'

export const RUHT: Ausloeser = { phase: 'ruht', noch: 0 }

/** Each press gives one photo, one film or nothing, whenever the finger, the camera and calls come and go. */
export function schritt(
  stand: Ausloeser,
  ereignis: Ereignis,
  { timer, mikrofon }: Umstaende,
): [stand: Ausloeser, tat?: Tat] {
  const nach = (phase: Phase, tat?: Tat): [Ausloeser, Tat?] => [{ phase, noch: 0 }, tat]
  const foto = (): [Ausloeser, Tat?] =>
    timer ? [{ phase: 'zaehlt', noch: timer }] : nach('knipst', 'knipsen')

  switch (`${stand.phase} ${ereignis}`) {
    case 'ruht druecken':
      return nach('gedrueckt')
    case 'ruht tippen':
    case 'gedrueckt loslassen':
      return foto()
    case 'gedrueckt gehalten':
      return mikrofon ? nach('wartet') : nach('fragt', 'fragen')
    case 'fragt verweigert':
      return nach('wartet')
    case 'wartet bereit':
      return nach('filmt', 'filmen')
    case 'filmt loslassen':
    case 'filmt unterbrochen':
      return nach('stoppt', 'stoppen')
    case 'zaehlt sekunde':
      return stand.noch > 1 ? [{ phase: 'zaehlt', noch: stand.noch - 1 }] : nach('knipst', 'knipsen')
    // The finger has gone to answer the question: the next hold films, with sound.
    case 'fragt erlaubt':
    case 'fragt loslassen':
    case 'wartet loslassen':
    case 'gedrueckt unterbrochen':
    case 'fragt unterbrochen':
    case 'wartet unterbrochen':
    case 'zaehlt unterbrochen':
    case 'knipst fertig':
    case 'filmt fertig':
    case 'stoppt fertig':
      return nach('ruht')
    default:
      return [stand]
  }
}
