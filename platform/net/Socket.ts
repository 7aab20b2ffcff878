import { frameBudget } from '../stage/frameBudget';

/** A connection that carries frames of bytes. */
export interface Socket {
    /** False, and nothing sent, unless the connection is open. */
    send(bytes: Uint8Array): boolean;
    /** Ends the connection; nothing is heard of it afterwards, `onClose` included. */
    close(): void;
    onOpen?: () => void;
    onMessage?: (bytes: Uint8Array) => void;
    /** The connection was lost or never came about; told once. */
    onClose?: (reason: string) => void;
}

/** Starts connecting. The address may be relative to the page ("game") and may begin with http: as well as ws:. */
export function connect(address: string): Socket {
    let line: WebSocket | undefined;
    const socket: Socket = {
        send(bytes) {
            if (line?.readyState !== WebSocket.OPEN) return false;
            line.send(bytes as Uint8Array<ArrayBuffer>);
            return true;
        },
        close() {
            socket.onOpen = socket.onMessage = socket.onClose = undefined;
            line?.close();
        },
    };
    try {
        line = new WebSocket(toSocketAddress(address, globalThis.location?.href));
        line.binaryType = 'arraybuffer';
        line.onopen = () => socket.onOpen?.();
        line.onmessage = ({ data }) => {
            if (data instanceof ArrayBuffer) frameBudget.interrupt(() => socket.onMessage?.(new Uint8Array(data)));
        };
        line.onclose = ({ code, reason }) => socket.onClose?.(reason || `code ${code}`);
    } catch (error) {
        // Nonsense for an address: the caller learns it the way he learns of any connection that fails.
        setTimeout(() => socket.onClose?.(String(error)));
    }
    return socket;
}

export function toSocketAddress(address: string, page?: string): string {
    return new URL(address, page).href.replace(/^http/, 'ws');
}
