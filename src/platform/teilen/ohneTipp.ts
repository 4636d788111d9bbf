/** Whether a link may open another app without a tap. */
export const OHNE_TIPP: boolean = true
