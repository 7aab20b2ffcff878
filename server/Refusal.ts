/** Something the rules don't allow. The player reads the text, and nothing else of the turn remains. */
export class Refusal extends Error {}

/** The world can't be written to its file, so nothing in it may change. */
export class Unwritable extends Refusal {
    constructor() {
        super('服务器暂时无法保存进度，请稍后再试');
    }
}

export function refuse(text: string): never {
    throw new Refusal(text);
}
