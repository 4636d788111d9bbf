import { lazy } from 'react'

// Each loads by itself: most people only type their number and its code.

export const GeraetWarten = lazy(async () => ({
  default: (await import('../geraet/GeraetWarten')).GeraetWarten,
}))

export const NeuSchritt = lazy(async () => ({ default: (await import('./NeuSchritt')).NeuSchritt }))

export const NurEmail = lazy(async () => ({ default: (await import('./NurEmail')).NurEmail }))

export const NochZu = lazy(async () => ({ default: (await import('./NochZu')).NochZu }))

export const SchonKontoFrage = lazy(async () => ({
  default: (await import('./SchonKontoFrage')).SchonKontoFrage,
}))

export const VornameSchritt = lazy(async () => ({
  default: (await import('./VornameSchritt')).VornameSchritt,
}))

export const WhatsAppSchritt = lazy(async () => ({
  default: (await import('./WhatsAppSchritt')).WhatsAppSchritt,
}))
