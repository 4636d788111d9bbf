import { Text } from 'react-native'

/** One reaction: an emoji, or one of Pimo's pictures. */
export function ReaktionZeichen({ e, groesse }: { e: string; groesse: number }) {
  return <Text style={{ fontSize: groesse }}>{e.startsWith('pimo_') ? '🙂' : e}</Text>
}
