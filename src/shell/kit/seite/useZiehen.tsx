import { useState } from 'react'
import { RefreshControl } from 'react-native'
import { F } from '../../thema'

/** Loads again what the member pulls down; for the `refreshControl` of whatever scrolls. */
export function useZiehen(neuLaden: () => Promise<unknown> = async () => {}) {
  const [zieht, setZieht] = useState(false)

  async function ziehen() {
    setZieht(true)
    await neuLaden()
    setZieht(false)
  }

  return (
    <RefreshControl
      refreshing={zieht}
      onRefresh={ziehen}
      tintColor={F.korall}
      colors={[F.korall]}
      progressBackgroundColor={F.pflaumeHell}
    />
  )
}
