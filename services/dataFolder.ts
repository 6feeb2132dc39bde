import { join } from 'node:path'

const { LOCAL_SERVICES_DATA } = process.env

/** Where the services keep what outlives them; null when everything is to stay in memory. */
export const dataFolder = LOCAL_SERVICES_DATA === 'memory' ? null : (LOCAL_SERVICES_DATA ?? join(__dirname, '.data'))
