/** By the name that React Native gives each phone. */
const PHONES = ['ios', 'android']

let running

/** Called before the walks and after them. Each phone talks to services of its own, so that both can walk side by side. */
module.exports = async () => {
  const stop = () => {
    for (const services of running) services.stop()
  }
  if (running) return stop()
  const { startServices } = await import('../scripts/services.mjs')
  running = await Promise.all(PHONES.map(() => startServices({ env: { LOCAL_SERVICES_DATA: 'memory' } })))
  process.on('exit', stop)
  PHONES.forEach((phone, index) => {
    process.env[`SERVICES_OF_${phone}`] = running[index].origin
  })
}
