export { WindowLayer as container } from '../overlay'
