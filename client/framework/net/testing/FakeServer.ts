import type { Socket } from '#platform/net/Socket';
import type { Messages } from '#protobuf/messages';
import { decode, encode, messageName } from '../codec';
import { writeError, writeFrame, type WireMessage } from '../frames';

/** The other end of a connection, in this process: keeps what it is asked, and answers when the test says so. */
export class FakeServer {
    isUp = true;
    /** The names of the requests, without "Cmd" and "ReqMsg". */
    readonly asked: string[] = [];
    private line?: Socket;
    /** Of the last request. */
    index = 0;

    readonly connect = (): Socket => {
        const line: Socket = {
            send: (bytes) => {
                const { clientIndex, messageId } = decode('ClientCmdData', bytes);
                this.index = clientIndex;
                this.asked.push(messageName(messageId)!.slice(3, -6));
                return this.line === line;
            },
            close: () => {
                line.onOpen = line.onMessage = line.onClose = undefined;
                if (this.line === line) this.line = undefined;
            },
        };
        this.line = line;
        queueMicrotask(() => (this.isUp ? line.onOpen?.() : line.onClose?.('refused')));
        return line;
    };

    get isConnected(): boolean {
        return !!this.line;
    }

    /** Answers the last request, or an earlier one. */
    answer(messages: WireMessage[], index = this.index): void {
        this.send(writeFrame(index, messages));
    }

    refuse(text: string): void {
        this.send(writeError(this.index, text));
    }

    send(frame: Uint8Array): void {
        this.line?.onMessage?.(frame);
    }

    loseConnection(): void {
        const { line } = this;
        this.line = undefined;
        line?.onClose?.('lost');
    }
}

export function message<Name extends keyof Messages>(name: Name, fields: Partial<Messages[Name]> = {}): WireMessage {
    return { name, data: encode(name, fields) };
}
