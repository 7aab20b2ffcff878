import type { RequestMsg } from '#framework/net/RequestMsg';
import type { Requests } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

type Answers = { [Name in keyof Requests]?: Partial<Requests[Name][1]> };

/** Stands in for the connection: answers requests as the test says, refuses all others, and remembers what was asked. */
export class TestNet {
    readonly asked: [name: string, fields: object][] = [];

    constructor(public answers: Answers = {}) {
        DI.Net = this as never;
    }

    async send(request: RequestMsg): Promise<boolean> {
        const name = request.getReqMsgProtoName().slice('Cmd'.length, -'ReqMsg'.length);
        this.asked.push([name, request.cmdReqMsg ?? {}]);
        const answer = this.answers[name as keyof Requests];
        if (answer) request.fCallback?.call(request.caller, answer);
        else request.fErrorCallback?.call(request.caller, 'refused');
        return !!answer;
    }

    addEvent(): void {}
    removeEvent(): void {}
}
