export const whatsNew = { orvanta: 'Orvanta' }
