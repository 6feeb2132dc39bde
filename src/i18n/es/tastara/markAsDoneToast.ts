export const markAsDoneToast = { singular: '{{ingredients}} food added', plural: '{{ingredients}} foods added' }
