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

  /** A setting as the app's store keeps it. */
  const stored = (...path) => {
    try {
      return JSON.parse(localStorage.getItem(`state:persist:root${JSON.stringify(path)}`))
    } catch {
      // Some browsers let no page store anything.
      return null
    }
  }

  const fetchAhead = (start) => {
    const name = Object.keys(needs).find((script) => script.startsWith(`${start}-`))
    if (name) void Promise.all(needs[name].map(arrivalOf)).catch(() => {})
  }

  /** Babies on the older experience have a home of their own. */
  const homeOfBaby = () => {
    const flags = stored('api', `getFlags(${JSON.stringify(stored('babies', 'activeBabyId'))})`)
    return flags?.answer?.data?.orvantaVersion === 'v2' ? 'older' : 'today'
  }

  // What the app asks for as soon as it runs arrives beside it: the texts, and the home of whoever is signed in.
  fetchAhead(stored('persistedSettings', 'selectedLanguage') ?? 'en')
  if (stored('user', 'id')) fetchAhead(homeOfBaby())
}
