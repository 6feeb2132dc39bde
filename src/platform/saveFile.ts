import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'

/** Writes the text and lets the parent choose where it goes. */
export async function saveFile(name: string, text: string, mimeType: string): Promise<void> {
  const file = new File(Paths.cache, name.replace(/[/\\]/g, '-'))
  file.create({ overwrite: true })
  file.write(text)
  await shareAsync(file.uri, { mimeType, dialogTitle: name })
}
