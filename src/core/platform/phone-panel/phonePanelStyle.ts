/**
 * Styles the panel through the style element that `Panel` renders. The root fills the window but
 * lets clicks through to the app, and only its direct children (cover, handle and open panel) take
 * them. The cover comes first in the page, so the other two stay above it. The colours use
 * `light-dark()`, which depends on the `color-scheme` set on the root. The rule for
 * `.phone-elsewhere button` must stay below the one for `.phone-panel button`: both are equally
 * specific, so the later one wins. Legends float so that they sit inside their fieldset, and the
 * element after them clears the float.
 */
export const STYLE = `
.phone-panel {
  --ink: light-dark(#1f1235, #f4f1f9); --soft: light-dark(#6a6277, #b9b1c7); --line: light-dark(#e2dcec, #453c57);
  --ground: light-dark(#ffffff, #211a2e); --act: light-dark(#5a2d91, #cbb2ee);
  position: fixed; inset: 0; z-index: 2147483000; pointer-events: none; color-scheme: light dark; color: var(--ink);
  font: 14px/1.4 "Work Sans", system-ui, sans-serif;
}
.phone-panel > * { pointer-events: auto; }
.phone-panel * { box-sizing: border-box; }
.phone-panel button, .phone-panel input, .phone-panel select { font: inherit; color: inherit; }
.phone-panel :focus-visible { outline: 3px solid #22b8c9; outline-offset: 1px; }
.phone-panel .phone-handle {
  position: absolute; right: 0; top: 58%; width: 14px; height: 52px; padding: 0; border: 0; opacity: 0.45;
  border-radius: 8px 0 0 8px; background: #5a2d91; cursor: pointer;
}
.phone-panel .phone-handle::after {
  content: ""; position: absolute; left: 5px; top: 16px; width: 3px; height: 20px; border-radius: 2px; background: #fff;
}
.phone-panel .phone-handle:hover, .phone-panel .phone-handle:focus-visible { opacity: 1; }
.phone-panel section {
  position: absolute; right: 0; top: 0; bottom: 0; width: min(340px, 100%); overflow: auto; padding: 0 20px 32px;
  background: var(--ground); box-shadow: 0 0 40px rgb(0 0 0 / 0.25);
}
.phone-panel header {
  position: sticky; top: 0; display: flex; align-items: center; gap: 8px; padding: 16px 0 12px;
  background: var(--ground);
}
.phone-panel h2 { flex: 1; margin: 0; font-size: 20px; }
.phone-panel fieldset { margin: 0; padding: 12px 0; border: 0; border-top: 1px solid var(--line); }
.phone-panel legend { float: left; width: 100%; margin-bottom: 6px; padding: 0; font-weight: 600; }
.phone-panel legend + * { clear: both; }
.phone-panel label { display: flex; align-items: center; justify-content: space-between; gap: 12px; min-height: 40px; }
.phone-panel label > input:not([type="checkbox"]), .phone-panel select {
  width: 180px; height: 34px; padding: 0 8px; border: 1px solid var(--line); border-radius: 8px; background: transparent;
}
.phone-panel option { color: var(--ink); background: var(--ground); }
.phone-panel input[type="checkbox"] { width: 20px; height: 20px; margin: 0; accent-color: #5a2d91; }
.phone-panel .phone-buttons { display: flex; flex-wrap: wrap; gap: 8px; padding-top: 6px; }
.phone-panel header button, .phone-panel .phone-buttons button, .phone-elsewhere button {
  min-height: 34px; padding: 0 12px; border: 1px solid var(--line); border-radius: 17px; background: transparent;
  color: var(--act); font-weight: 600; cursor: pointer;
}
.phone-panel dl { margin: 0; }
.phone-panel dl div { display: flex; justify-content: space-between; gap: 16px; padding: 4px 0; }
.phone-panel dt { color: var(--soft); }
.phone-panel dd { margin: 0; text-align: right; overflow-wrap: anywhere; }
.phone-panel .phone-elsewhere {
  position: absolute; inset: 0; display: grid; place-content: center; justify-items: center; gap: 8px;
  background: var(--ground);
}
`;
