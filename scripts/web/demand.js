/* global NEEDS */
{
  /** What each script that loads later needs, itself included. */
  const needs = NEEDS
  const arrivals = new Map()

  const fetchScript = async (address) => {
    const response = await fetch(address)
    if (!response.ok) throw new Error(`${address} answers ${response.status}`)
    // Only what was read to its end stays in the browser's cache.
    await response.blob()
  }

  const arrivalOf = (name) => {
    const arrival = arrivals.get(name) ?? fetchScript(`/assets/${name}`)
    arrivals.set(name, arrival)
    arrival.catch(() => arrivals.delete(name))
    return arrival
  }

  /**
   * Stands for `import()` in the app's scripts. A browser never asks again for a module that it once failed to get, so
   * all that one needs is in its cache before it is imported.
   */
  window.demand = (path) => {
    const name = path.slice('./'.length)
    return Promise.all(needs[name].map(arrivalOf)).then(() => import(`/assets/${name}`))
  }

  /** The language as the app's store keeps it. */
  const chosenLanguage = () => {
    try {
      return JSON.parse(localStorage.getItem('state:persist:root["persistedSettings","selectedLanguage"]'))
    } catch {
      // Some browsers let no page store anything.
      return null
    }
  }

  // Its texts arrive beside the app itself, which asks for them as soon as it runs.
  const texts = `${chosenLanguage() ?? 'en'}-`
  void arrivalOf(Object.keys(needs).find((name) => name.startsWith(texts)))
}
