/** What follows a finger in a browser hears the page's own events, and the phone's library would bring all of its animations along. */
export { View as GestureRoot } from 'react-native'
