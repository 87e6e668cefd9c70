/** What a talk is drawn with. */
export { AdminMessage } from './components/AdminMessage'
export { HR } from './components/HR'
export { Input } from './components/Input'
export { Message } from './components/Message'
export { FileItem, ImageItem, TextItem } from './components/MessageContent'
export { MessageInput } from './components/MessageInput'
