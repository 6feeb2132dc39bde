/*
 * Spanish text for entries that exist on the phone but have not been saved: retrying, discarding,
 * and warning before sign-out.
 */
import type { unsaved as english } from '../en/unsaved'

/**
 * In andMore the count leaves out the entry already named, so three entries give the first "y 2
 * más". notSaved is for a failure that can be retried, while gone is final because what the entry
 * belonged to was deleted. "answers" starts in lower case so that it can follow the colon in
 * signOutMessage.
 */
export const unsaved: typeof english = {
  title: 'Aún sin guardar',
  andMore: '{{first}} y {{count}} más',
  today: 'hoy',
  open: 'Ver',
  description: 'Por ahora solo está en tu teléfono. Guárdalo ahora o elimina lo que no necesites.',
  save: 'Guardar',
  drop: 'Eliminar',
  later: 'Más tarde',
  saved: '{{title}}: guardado',
  notSaved: 'No se pudo guardar. Se queda aquí para que lo intentes de nuevo.',
  gone: 'Ya no se puede guardar: se ha eliminado su alimento, registro o bebé.',
  dropTitle: '¿Eliminarlo para siempre?',
  dropMessage: '{{title}}: lo que anotaste nunca se guardó, así que nadie más lo tiene.',
  answers: 'las respuestas a las primeras preguntas',
  signOutTitle: '¿Cerrar sesión sin guardar?',
  signOutMessage: 'Aún sin guardar: {{what}}. Al cerrar sesión se elimina de este teléfono.',
}
