import { useNavigation } from 'expo-router'
import { useEffect, useEffectEvent, useState } from 'react'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { useParameter } from '@/shell/useParameter'
import { angeglichen, entwurfVon, type Planentwurf, startVon } from './entwurf'
import type { Planergebnis, Planvorschlag } from './typen'

interface Parameter {
  text?: string
}

interface Stand {
  plan?: Planvorschlag
  entwurf?: Planentwurf
  ergebnis?: Planergebnis
}

const gezeigt = (plan: Planvorschlag): Stand => ({ plan, entwurf: entwurfVon(plan) })

/** The talk about one plan, from the first words to the member's yes. `onNeu` hears of each new proposal. */
export function usePlan(onNeu: () => void) {
  const { text } = useParameter<Parameter>()
  const navigation = useNavigation<{ setParams: (neu: Parameter) => void }>()
  const { tu, laeuft, fehler } = useTun()
  const versuch = useVersuch()
  const [worte, setWorte] = useState('')
  const [stand, setStand] = useState<Stand>({})
  const { plan, entwurf, ergebnis } = stand

  /** What did not arrive stays in the field. */
  const sagen = (gesagt: string) =>
    tu(async () => {
      if (!gesagt.trim()) return
      // An answer carries on the plan that has asked; everything else begins a new one.
      const plan_id = plan?.nachfrage ? plan.plan_id : ''
      // After a lost reply the same words still answer the same question.
      const name = versuch(JSON.stringify([plan, ergebnis, gesagt]))
      const neu = await api<Planvorschlag>(
        '/me/pimo/planen',
        'POST',
        { text: gesagt.trim(), plan_id },
        { name },
      )
      setStand(gezeigt(neu))
      setWorte('')
      onNeu()
    })

  const bestaetigen = () =>
    tu(async () => {
      if (!plan || !entwurf) return
      const { treffpunkt, oeffentlich, tag: _, zeit: __, ...rest } = entwurf
      try {
        const neues = await api<Planergebnis>('/me/pimo/planen/bestaetigen', 'POST', {
          ...rest,
          ...{ plan_id: plan.plan_id, bestaetigt: true, start: startVon(entwurf) },
          ...{ treffpunkt_name: treffpunkt, oeffentlicher_ort: oeffentlich },
        })
        setStand({ ergebnis: neues })
        onNeu()
      } catch (grund) {
        if ((grund as ApiFehler).status === 409) await neueZeiten(plan).catch(() => undefined)
        throw grund
      }
    })

  /** Somebody else was faster: what the member has changed stays. */
  async function neueZeiten({ plan_id }: Planvorschlag) {
    const neu = await api<Partial<Planvorschlag>>('/me/pimo/planen')
    if (!istPlan(neu) || neu.plan_id !== plan_id) return
    setStand((bisher) => ({ plan: neu, entwurf: bisher.entwurf && angeglichen(bisher.entwurf, neu) }))
  }

  const beginnen = useEffectEvent(async () => {
    if (text) {
      // Whoever comes back goes on with the plan instead of beginning it again.
      navigation.setParams({ text: undefined })
      setWorte(text)
      await sagen(text)
      return
    }
    const offen = await api<Partial<Planvorschlag>>('/me/pimo/planen').catch(() => ({}))
    if (istPlan(offen)) setStand((bisher) => (bisher.plan ? bisher : gezeigt(offen)))
  })
  useEffect(() => {
    beginnen()
  }, [])

  const aendern = (neu: Planentwurf) => setStand((bisher) => ({ ...bisher, entwurf: neu }))
  return { ...stand, worte, setWorte, laeuft, fehler, sagen, bestaetigen, aendern }
}

const istPlan = (plan: Partial<Planvorschlag>): plan is Planvorschlag =>
  plan.plan_id !== undefined && plan.karten !== undefined
