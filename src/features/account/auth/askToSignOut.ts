/*
 * Signs out at once when nothing is unsaved, and otherwise shows an alert that names what would be
 * lost. Confirming removes those logs and answers from the store and then calls signOut;
 * cancelling changes nothing.
 */
import { selectUnstored } from '@/common/logging/outbox/forms'
import { nameAll } from '@/common/logging/outbox/names'
import { logsRemoved } from '@/common/logging/outbox/slice'
import { answersLetGo, selectKeptAnswers } from '@/common/questionnaire/keptAnswers'
import { babiesApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { alert } from '@/platform'

/** Whoever signs out leaves nothing private behind, so what isn't saved yet goes along: they are asked first. */
export function askToSignOut(signOut: () => void): void {
  const state = store.getState()
  const logs = selectUnstored(state)
  const answers = selectKeptAnswers(state)
  if (logs.length + answers.length === 0) {
    signOut()
    return
  }
  // Reads only what is already cached and sends no request; without cached babies the names are
  // made from an empty list.
  const { data: babies = [] } = babiesApi.endpoints.getBabiesData.select()(state)
  const leave = () => {
    store.dispatch(logsRemoved(logs.map(({ id }) => id)))
    for (const { babyId } of answers) store.dispatch(answersLetGo(babyId))
    signOut()
  }
  // A kind with nothing unsaved gives false, which the filter below drops, so no stray "; "
  // appears.
  const what = [logs.length > 0 && nameAll(logs, babies), answers.length > 0 && translate('unsaved.answers')]
  alert({
    title: translate('unsaved.signOutTitle'),
    message: translate('unsaved.signOutMessage', { what: what.filter(Boolean).join('; ') }),
    buttons: [
      { text: translate('common.cancel'), style: 'cancel' },
      { text: translate('common.signOut'), style: 'destructive', onPress: leave },
    ],
  })
}
