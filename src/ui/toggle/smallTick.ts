/** Makes a `Toggle` small, for a tick that goes with a question. As much around it answers a touch. */
export const smallTick = {
  inputOuterStyle: { width: 18, height: 18 },
  inputDetailStyle: { width: 14, height: 14 },
  hitSlop: 13,
}
