import { browsername } from './browsername'

export const geraetename = (): string => browsername(navigator.userAgent)
