/** A finger that lets go of what it has dragged presses nothing. */
export const swallowClick = () => {};
