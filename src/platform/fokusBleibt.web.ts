/** In a browser a pressed button would take the focus from the text field, and with it a phone's keyboard. */
export const fokusBleibt: object = { onMouseDown: (ereignis: MouseEvent) => ereignis.preventDefault() }
