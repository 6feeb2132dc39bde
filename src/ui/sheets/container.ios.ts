export { WindowLayer as container } from '../overlay/WindowLayer'
