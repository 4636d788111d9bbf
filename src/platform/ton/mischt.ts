/** Whether other sounds leave a running call alone. On a phone each throws it onto the loudspeaker. */
export const MISCHT: boolean = false
