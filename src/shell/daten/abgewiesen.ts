import { hoererkreis } from './hoererkreis'

/** Tells that the back end has refused a call. */
export const { hoeren: abgewiesenHoeren, melden: abgewiesenMelden } = hoererkreis()
