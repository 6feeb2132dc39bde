import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AeroToast } from './AeroToast'
import { CustomToast } from './CustomToast'
import { useAeroToast } from './useAeroToast'

jest.useFakeTimers()

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

let toast: ReturnType<typeof useAeroToast>

const ScreenWithToast = () => {
  toast = useAeroToast()
  return <AeroToast {...toast.toastState} onHide={toast.hideToast} />
}

describe('AeroToast', () => {
  const show = (...given: Parameters<typeof toast.showToast>) => act(() => toast.showToast(...given))

  beforeEach(() => {
    render(<ScreenWithToast />)
  })

  it('leaves after its time', () => {
    show('Saved')
    pass(3000)
    expect(screen.getByText('Saved')).toBeTruthy()
    pass(300)
    expect(screen.queryByText('Saved')).toBeNull()
    expect(toast.toastState.visible).toBe(false)
  })

  it('changes at once while it shows and keeps its first timer, unless the new one has its own time', () => {
    show('One', 'success', 3000)
    pass(2000)
    show('Two', 'success', 3000)
    expect(screen.queryByText('One')).toBeNull()
    pass(1000)
    pass(300)
    expect(screen.queryByText('Two')).toBeNull()

    show('Three', 'success', 3000)
    pass(2000)
    show('Four', 'success', 4000)
    pass(4000)
    expect(screen.getByText('Four')).toBeTruthy()
  })

  it.each([
    ['its time is over', () => pass(3000)],
    ['it was hidden', () => act(() => toast.hideToast())],
  ])('shows one in full that is asked for while the last one leaves because %s', (_, leave) => {
    const undo = jest.fn()
    show('Removed', 'success', 3000, 'Undo', undo)
    leave()
    pass(100)
    show('Removed', 'success', 3000, 'Undo', undo)
    pass(2900)
    fireEvent.press(screen.getByText('Undo'))
    expect(undo).toHaveBeenCalledTimes(1)
  })

  it('runs its action once and then leaves', () => {
    const undo = jest.fn()
    show('Removed', 'success', 3000, 'Undo', undo)
    fireEvent.press(screen.getByText('Undo'))
    fireEvent.press(screen.getByText('Undo'))
    pass(300)
    expect(undo).toHaveBeenCalledTimes(1)
    expect(screen.queryByText('Removed')).toBeNull()
  })

  it('shows what an action has to say in full', () => {
    show('Removed', 'success', 3000, 'Undo', () => toast.showToast('Back again'))
    pass(2900)
    fireEvent.press(screen.getByText('Undo'))
    pass(2900)
    expect(screen.getByText('Back again')).toBeTruthy()
  })
})

describe('CustomToast', () => {
  it('shows what any code asks for, one at a time, also what was asked before it was there', () => {
    CustomToast.show({ text1: 'Early', visibilityTime: 10_000 })
    render(<CustomToast />)
    expect(screen.getByText('Early')).toBeTruthy()
    pass(9000)
    const onPress = jest.fn()
    act(() => CustomToast.show({ type: 'error', text1: 'Failed', onPress }))
    expect(screen.queryByText('Early')).toBeNull()
    fireEvent.press(screen.getByText('Failed'))
    expect(onPress).toHaveBeenCalled()
    act(() => CustomToast.hide())
    pass(300)
    expect(screen.queryByText('Failed')).toBeNull()
  })
})
