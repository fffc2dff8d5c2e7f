// Phones need no preparation: the window is the frame, and a drag never presses what it ends on.
export {};
