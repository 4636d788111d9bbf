import { hoererkreis } from '@/shell/daten/hoererkreis'
import type { Kontoangebot } from '../typen'

interface Offen {
  daten: Kontoangebot
  fertig: (zusammengefuehrt: boolean) => void
}

let offen: Offen | undefined
const { hoeren, melden } = hoererkreis()

function setzen(neu: Offen | undefined) {
  offen = neu
  melden()
}

/**
 * Asks whether another account is the member's too; resolves once the dialog is closed, with true when the two are
 * one. It stands above the screens, which the merged account may mount anew.
 */
export function kontenZusammenfuehren(daten: Kontoangebot): Promise<boolean> {
  offen?.fertig(false)
  return new Promise((antworten) => {
    const dieses: Offen = {
      daten,
      fertig: (zusammengefuehrt) => {
        if (offen === dieses) setzen(undefined)
        antworten(zusammengefuehrt)
      },
    }
    setzen(dieses)
  })
}

export const offenesAngebot = () => offen

export const angebotHoeren = hoeren
