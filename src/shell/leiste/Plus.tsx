import { Redirect } from 'expo-router'

/** The tab's button opens the create sheet itself; only a link leads here. */
export const Plus = () => <Redirect href="/neu" />
