/*
 * Keeps the one change that a parent has asked for and lets anything rendered inside ask for
 * another through the context. There is a single `task`, so a new request replaces the one before,
 * and `close` clears it.
 */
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

/**
 * The default does nothing: outside of `LogEditing` a request is dropped without an error.
 */
const Context = createContext<(task: Task) => void>(() => {})

/** Opens the sheet for a change; there is one set of sheets for all tabs of the tracker. */
export const useLogEditing = () => use(Context)

export function LogEditing({ children }: { children: ReactNode }) {
  // Undefined while nothing is asked for. The setter itself is the context's value; it stays the
  // same function, so those who use it aren't rendered again when the task changes.
  const [task, setTask] = useState<Task>()
  const close = useCallback(() => setTask(undefined), [])
  return (
    <Context value={setTask}>
      {children}
      <DeleteLogs deletion={task?.does === 'deleteLogs' ? task.of : undefined} onClose={close} />
      <EditNote note={task?.does === 'editNote' ? task.of : undefined} onClose={close} />
      <Question
        subject={task?.does === 'deleteNote' ? task.of : undefined}
        texts="tastara.tracker.deleteNote"
        onDelete={(note) => saveNote(note, '')}
        onClose={close}
      />
      <EditReactions reaction={task?.does === 'editReactions' ? task.of : undefined} onClose={close} />
      <Question
        subject={task?.does === 'deleteReactions' ? task.of : undefined}
        texts="tastara.tracker.deleteReaction"
        onDelete={({ log }) => saveReactions(log.id, [])}
        onClose={close}
      />
    </Context>
  )
}
