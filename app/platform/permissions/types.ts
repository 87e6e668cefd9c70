/** Asks for what chats, check-ins and calls will need. What is refused is asked for again where it is needed. */
export type RequestPermissions = () => Promise<void>
