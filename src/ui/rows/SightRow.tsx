import { useRef, useState } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

/** A row of what is only looked at. Where it is longer than the page, a keyboard reaches it to scroll it. */
export function SightRow(props: ScrollViewProps) {
  const size = useRef({ frame: 0, content: 0 })
  const [isLong, setIsLong] = useState(false)
  const measure = (part: Partial<typeof size.current>) => {
    Object.assign(size.current, part)
    setIsLong(size.current.content > size.current.frame)
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...props}
      role="group"
      tabIndex={isLong ? 0 : undefined}
      onLayout={({ nativeEvent }) => measure({ frame: nativeEvent.layout.width })}
      onContentSizeChange={(content) => measure({ content })}
    />
  )
}
