/** The dialog is the phone's, so it follows the system's colours and not the app's. */
export const STYLE = `
.phone-dialog {
  box-sizing: border-box; width: min(320px, calc(100vw - 48px)); margin: auto; padding: 24px 24px 16px;
  border: 0; border-radius: 20px; color-scheme: light dark;
  color: light-dark(#1f1235, #f4f1f9); background: light-dark(#ffffff, #2a2338);
  box-shadow: 0 12px 40px rgb(0 0 0 / 0.28); font: 16px/1.45 "Work Sans", system-ui, sans-serif;
}
.phone-dialog::backdrop { background: rgb(16 8 32 / 0.5); }
.phone-dialog h2 { margin: 0; font-size: 18px; line-height: 1.35; font-weight: 600; overflow-wrap: anywhere; }
.phone-dialog p { margin: 8px 0 0; white-space: pre-line; overflow-wrap: anywhere; color: light-dark(#5b5368, #c5bdd3); }
.phone-dialog div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin: 20px -8px 0; }
.phone-dialog div:has(button:nth-child(3)) { flex-direction: column; align-items: flex-end; gap: 0; }
.phone-dialog button {
  min-height: 44px; padding: 0 16px; border: 0; border-radius: 22px; background: transparent; cursor: pointer;
  font: inherit; font-weight: 600; color: light-dark(#5a2d91, #cbb2ee);
}
.phone-dialog button[data-role="cancel"] { font-weight: 500; }
.phone-dialog button[data-role="destructive"] { color: light-dark(#b3123f, #ff9db4); }
.phone-dialog button:hover { background: light-dark(#f3eefa, #3a314d); }
.phone-dialog button:focus-visible { outline: 3px solid #22b8c9; outline-offset: -1px; }
`;
