/** A channel's `owner` tells what the user is to it. It is null where he has not joined. */
export const CREATOR = 0;
export const MEMBER = 1;
