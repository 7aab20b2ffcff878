import type { RefBase } from '#app/generated/refGen/RefBase';

/** Posts of the table `officer` that the game knows by their work. */
export const Post = { president: 1, deputy: 2, chief: 3, personnel: 8 } as const;

/** Posts are given below this power; those from it on are won. */
export const GIVEN = 10;

/** Whether the holder of a post gives and takes another one. The head of personnel is the president's own choice. */
export function mayGive(own: number, post: number, { RefMgrofficer }: Pick<RefBase, 'RefMgrofficer'>): boolean {
    const row = RefMgrofficer.getRef('id', post);
    const isAppointing = RefMgrofficer.getRef('id', own)?.commissionOfficer === 1;
    return !!row && row.power < GIVEN && isAppointing && (post !== Post.personnel || own === Post.president);
}

/** So many of a force's strongest can put its president to the vote, and all of them vote. */
export const VOTERS = 10;

/** The longest notice of a force. */
export const LONGEST_NOTICE = 60;
