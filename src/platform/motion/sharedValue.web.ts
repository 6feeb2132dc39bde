import { useState } from 'react'
import { watched } from '../watched'
import type { Movement } from './movements.web'

type Source = Pick<ReturnType<typeof watched<number>>, 'subscribe'>

let read = new Set<Source>()

/** Runs `draw` now, and again with each change of a value that it has read. Returns what ends it. */
export function follow(draw: () => void): () => void {
  read = new Set()
  draw()
  const ends = [...read].map((source) => source.subscribe(draw))
  return () => {
    for (const end of ends) end()
  }
}

/** A number outside React that can be told to move. */
function sharedValue(initial: number) {
  const current = watched(initial)
  let stop = () => {}

  function move({ to, duration, progress, onEnd }: Movement) {
    const from = current.get()
    let start: number | undefined
    let frame = 0
    const step = (now: number) => {
      // The first picture may be late; what moves then still begins where it lies.
      start ??= now
      const time = now - start
      if (time < duration) {
        frame = requestAnimationFrame(step)
        current.set(from + (to - from) * progress(time))
        return
      }
      stop = () => {}
      current.set(to)
      onEnd?.(true)
    }
    frame = requestAnimationFrame(step)
    stop = () => {
      cancelAnimationFrame(frame)
      onEnd?.(false)
    }
  }

  return {
    get value(): number {
      read.add(current)
      return current.get()
    },
    set value(next: number | Movement) {
      const interrupt = stop
      stop = () => {}
      interrupt()
      if (typeof next === 'number') current.set(next)
      else move(next)
    },
  }
}

export const useSharedValue = (initial: number) => useState(() => sharedValue(initial))[0]
