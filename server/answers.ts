import { produceWithPatches, type Patch } from 'immer';
import type { WireMessage } from '#framework/net/frames';
import type { Role, State } from './state';

/*
 * A client whose connection was lost sends again what was under way, under its old index. What it had changed isn't done
 * twice: it hears the answer that it missed. These answers are stored with the change itself, since the server may have
 * ended right after it.
 */

/** The response to a change. */
export interface Answer {
    name: string;
    /** In base64. */
    data: string;
}

/** Of each player. A client has fewer changes under way. */
const MOST = 20;

/** The answer that was given before. */
export function answerTo(role: Role | undefined, clientIndex: number, name: string): WireMessage | undefined {
    const answer = role?.answers[clientIndex];
    return answer?.name === name ? { name, data: Buffer.from(answer.data, 'base64') } : undefined;
}

/** Records and the time are told as they are now, never as they were. */
export const isOfTheMoment = (name: string, reply: object): boolean =>
    name === 'CmdSystemSyncTimeRspMsg' ||
    Object.values(reply).some((part: unknown) => part instanceof Object && 'cmdCacheOperaterList' in part);

/** The state after a change, with the answer to it. */
export function withAnswer(
    state: State,
    roleId: number,
    clientIndex: number,
    { name, data }: WireMessage,
): readonly [State, Patch[]] {
    if (!state.roles[roleId]) return [state, []];
    const [after, patches] = produceWithPatches(state, ({ roles }) => {
        const { answers } = roles[roleId]!;
        answers[clientIndex] = { name, data: Buffer.from(data).toString('base64') };
        const [oldest] = Object.keys(answers);
        if (Object.keys(answers).length > MOST) delete answers[Number(oldest)];
    });
    return [after, patches];
}

/** Clients count upwards. Who logs in with a lower index than that of an answer has been started anew since. */
export function forgetAnswers({ answers }: Role, clientIndex: number): void {
    for (const index of Object.keys(answers).map(Number)) if (index > clientIndex) delete answers[index];
}
