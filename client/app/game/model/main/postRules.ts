/** Posts of the table `officer` that the game knows by their work. */
export const Post = { president: 1, deputy: 2, chief: 3, personnel: 8 } as const;
