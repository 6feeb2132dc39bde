export async function saveFile(name: string, text: string, mimeType: string): Promise<void> {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(new Blob([text], { type: mimeType }))
  link.download = name
  link.click()
  URL.revokeObjectURL(link.href)
}
