import type { Teil } from '../Teil'
import { tabelle } from '../tabelle'
import { OHNE_FUEHRUNG, wibo as routen } from './wibo'

const tabellen = tabelle(OHNE_FUEHRUNG, { wessen: { $: 'eigen' } })

export const wibo: Teil<typeof tabellen> = { tabellen, routen: [routen] }
