import { useNavigationContainerRef } from 'expo-router'
import { Component, type ErrorInfo, Fragment, type ReactNode } from 'react'
import { neuStarten } from '@/platform/app/absturz'
import { abfragen } from '@/shell/daten/abfragen'
import { alsFehler } from './alsFehler'
import { berichten } from './berichten'
import { Fehlerschirm } from './Fehlerschirm'
import { fehlerAnzeigen } from './fangen'
import { notAbmelden } from './notAbmelden'

/** Stands around the whole app: when a screen breaks, the member can go on. */
export function FehlerGrenze({ children }: { children: ReactNode }) {
  const navigation = useNavigationContainerRef()
  // Else the screen that broke would be the first again.
  function vonVorn() {
    const [ganzes] = navigation.getRootState()?.routes ?? []
    if (ganzes) navigation.reset({ index: 0, routes: [{ name: ganzes.name }] })
  }
  return <Grenze vonVorn={vonVorn}>{children}</Grenze>
}

interface Props {
  vonVorn: () => void
  children: ReactNode
}

interface Stand {
  fehler: Error | null
  /** Whether the team has heard of it, as soon as that is known. */
  gemeldet?: boolean
  /** Another one mounts everything anew. */
  runde: number
}

class Grenze extends Component<Props, Stand> {
  override state: Stand = { fehler: null, runde: 0 }

  static getDerivedStateFromError = (was: unknown): Partial<Stand> => ({
    fehler: alsFehler(was),
    gemeldet: undefined,
  })

  override componentDidMount() {
    fehlerAnzeigen((fehler, bericht) => {
      this.setState({ fehler, gemeldet: undefined })
      bericht.then(this.gemeldet)
    })
  }

  override componentWillUnmount() {
    fehlerAnzeigen(null)
  }

  override componentDidCatch(was: unknown, { componentStack }: ErrorInfo) {
    berichten(was, { art: 'render', fatal: true, komponente: componentStack ?? '' }).then(this.gemeldet)
  }

  gemeldet = (gemeldet: boolean) => this.setState({ gemeldet })

  neuLaden = async () => {
    abfragen.clear()
    if (await neuStarten()) return
    this.props.vonVorn()
    this.setState(({ runde }) => ({ fehler: null, runde: runde + 1 }))
  }

  abmelden = async () => {
    await notAbmelden()
    await this.neuLaden()
  }

  override render() {
    const { fehler, gemeldet, runde } = this.state
    return fehler ? (
      <Fehlerschirm {...{ fehler, gemeldet }} neuLaden={this.neuLaden} abmelden={this.abmelden} />
    ) : (
      <Fragment key={runde}>{this.props.children}</Fragment>
    )
  }
}
