import { readFile } from 'node:fs/promises'
import { parentPort, workerData } from 'node:worker_threads'

// A thread of its own, so that no text holds up the others' calls. It is loaded alone: only packages can be imported.

let programm: Promise<WebAssembly.Module> | undefined

/** Compiled once: that takes longer than to speak a sentence. */
function compiliert(): Promise<WebAssembly.Module> {
  programm ??= readFile(workerData).then((bytes) => WebAssembly.compile(new Uint8Array(bytes)))
  return programm
}

async function sprechen(text: string, stimme: string): Promise<Uint8Array> {
  const { default: espeak } = await import('espeak-ng')
  const modul = await compiliert()
  const { FS } = await espeak({
    // What follows "--" is no option, whatever it looks like.
    arguments: ['-w', 'ton.wav', '-v', stimme, '-s', '155', '--', text],
    instantiateWasm: (imports, fertig) => {
      WebAssembly.instantiate(modul, imports).then(fertig)
      return {}
    },
  })
  return FS.readFile('ton.wav')
}

parentPort?.on('message', async ([text, stimme]) => {
  const ton = await sprechen(text, stimme).catch(() => undefined)
  parentPort?.postMessage(ton)
})
