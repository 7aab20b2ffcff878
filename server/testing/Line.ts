/** A client's end of a connection, of the same form as the client's own sockets. */
export interface Line {
    /** False when the connection has ended. */
    send(frame: Uint8Array): boolean;
    /** Ends the connection; nothing is heard of it afterwards, `onClose` included. */
    close(): void;
    onOpen?: () => void;
    onMessage?: (frame: Uint8Array) => void;
    onClose?: (reason: string) => void;
}
