/** A reason not to start that the person at the terminal can mend; its message is all they need. */
export class StartError extends Error {}
