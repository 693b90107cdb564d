/** A mouse that lets go of what it has dragged also clicks on what lies there. */
export function swallowClick() {
  const stop = (event: Event) => event.stopPropagation();
  addEventListener('click', stop, { capture: true });
  setTimeout(() => removeEventListener('click', stop, { capture: true }));
}
