/** A channel's `owner` tells what the user is to it. It is null where they have not joined. */
export const CREATOR = 0;
export const MEMBER = 1;
