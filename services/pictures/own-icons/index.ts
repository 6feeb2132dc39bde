import { bowls } from './bowls'
import { fruits } from './fruits'
import { jars } from './jars'
import { nuts } from './nuts'
import { proteins } from './proteins'
import { vegetables } from './vegetables'

/** Foods that the icon set lacks, drawn in its manner. */
export const ownIcons: Record<string, string | undefined> = {
  ...fruits,
  ...vegetables,
  ...nuts,
  ...bowls,
  ...jars,
  ...proteins,
}
