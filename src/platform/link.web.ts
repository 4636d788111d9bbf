/** The other site learns nothing of the page that it was opened from. */
const link = (ziel: string) => ({ href: ziel, hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' } })

/** A click on it is none on the message around. */
export const linkImText = (ziel: string): object => ({
  ...link(ziel),
  onClick: (ereignis: Event) => ereignis.stopPropagation(),
})

export const linkKarte = (ziel: string): object => link(ziel)

export const knopfImText: object = { role: 'button' }
