/** What lies below a see-through layer: the screen reader finds the layer alone. */
export const unterSchicht = (an: boolean): object => ({ 'aria-hidden': an })
