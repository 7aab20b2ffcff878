/** What the privilege for recruiting adds to the common draws of a day. */
export const MORE_DRAWS = 10;
