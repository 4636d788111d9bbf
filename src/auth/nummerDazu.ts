/**
 * Numbers just confirmed, by the e-mail address of the account that they are to join, each as the token that
 * proves it. No parameter of the route: a browser keeps those in its history, and a link could bring the number
 * of a stranger, who could then sign in with it.
 */
export const nummerDazu = new Map<string, string>()
