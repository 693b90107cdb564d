/** A script that changes the look of the page it runs in. */
export const pageStyle = (css: string) => `
const style = document.createElement('style');
style.textContent = ${JSON.stringify(css)};
document.head.append(style);
`;
