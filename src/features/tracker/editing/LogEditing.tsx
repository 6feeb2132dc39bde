import { createContext, type ReactNode, use, useCallback, useState } from 'react'
import type { TrackerNoteItem } from '../day/notes'
import { DeleteLogs, type Deletion } from './DeleteLogs'
import { EditNote } from './EditNote'
import { EditReactions, type LoggedReaction } from './EditReactions'
import { Question } from './Question'
import { saveNote, saveReactions } from './writes'

/** What a parent wants to change of something logged. */
type Task =
  | { does: 'deleteLogs'; of: Deletion }
  | { does: 'editNote' | 'deleteNote'; of: TrackerNoteItem }
  | { does: 'editReactions' | 'deleteReactions'; of: LoggedReaction }

const Context = createContext<(task: Task) => void>(() => {})

/** Opens the sheet for a change; there is one set of sheets for all tabs of the tracker. */
export const useLogEditing = () => use(Context)

export function LogEditing({ children }: { children: ReactNode }) {
  const [task, setTask] = useState<Task>()
  const close = useCallback(() => setTask(undefined), [])
  return (
    <Context value={setTask}>
      {children}
      <DeleteLogs deletion={task?.does === 'deleteLogs' ? task.of : undefined} onClose={close} />
      <EditNote note={task?.does === 'editNote' ? task.of : undefined} onClose={close} />
      <Question
        isOpen={task?.does === 'deleteNote'}
        texts="tastara.tracker.deleteNote"
        onDelete={async () => task?.does !== 'deleteNote' || saveNote(task.of, '')}
        onClose={close}
      />
      <EditReactions reaction={task?.does === 'editReactions' ? task.of : undefined} onClose={close} />
      <Question
        isOpen={task?.does === 'deleteReactions'}
        texts="tastara.tracker.deleteReaction"
        onDelete={async () => task?.does !== 'deleteReactions' || saveReactions(task.of.log.id, [])}
        onClose={close}
      />
    </Context>
  )
}
