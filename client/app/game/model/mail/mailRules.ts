import type { Goods } from '#app/ref/goodsRules';

/** What the text field of a mail holds. */
export interface MailContent {
    text: string;
    /** `evolute` 1: an awakened hero. */
    goods: readonly (Goods & { evolute?: number })[];
}

/** Mails of others may be plain text. */
export function readContent(content: string): MailContent {
    try {
        const { text, goods = [] } = JSON.parse(content) as Partial<MailContent>;
        if (typeof text === 'string') return { text, goods };
    } catch {
        // Words, then.
    }
    return { text: content, goods: [] };
}

/** Something lies in it that nobody has taken. */
export const hasGift = ({ hasReward, takeReward }: { hasReward: boolean; takeReward: boolean }): boolean =>
    hasReward && !takeReward;
