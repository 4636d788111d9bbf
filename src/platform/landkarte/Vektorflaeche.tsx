import type { Vektorprops } from './typen'

/** Phones have no renderer for vector maps yet: they show the one made of pictures. */
export const vektorMoeglich = (): boolean => false

export const Vektorflaeche = (_props: Vektorprops) => null
