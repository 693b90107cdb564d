/**
 * Styles the card page with colours taken from CSS variables, which the script's `paint` sets, so
 * a repaint needs no new stylesheet. The script also switches the classes `valid`, `invalid`,
 * `focused` and `busy`, on which borders, icons and the faded button depend. The order of rules
 * matters: `.valid .control` and `.invalid .control` come after the focus rule, so their bottom
 * border shows even in a focused field. An icon takes 14px + 24px = 38px at the right, and the
 * 48px padding keeps typed text clear of it. Empty alert lines are hidden and take no space.
 */
export const CARD_PAGE_STYLE = `
* { box-sizing: border-box; }
body { margin: 0; font: 1rem/1.5 'Work Sans', sans-serif; background: var(--page); }
form { display: grid; grid-template-columns: 1fr 1fr; gap: 16px; }
.field, .save, #problem, button { grid-column: span 2; }
.half { grid-column: span 1; }
label { display: block; margin-bottom: 8px; font-weight: 600; color: var(--label); }
.box { position: relative; height: 60px; }
.control {
  display: block; width: 100%; height: 100%; margin: 0; padding: 0 16px; overflow: hidden; font: inherit;
  color: var(--text); background: var(--field); border: 2px solid var(--outline);
  border-bottom-color: var(--underline); border-radius: 16px 16px 0 0; outline: 0; appearance: none;
}
div.control { padding: 0; }
.control:focus, .focused { border-color: var(--button); }
.control::placeholder { color: var(--placeholder); opacity: 1; }
.control iframe { display: block; width: 100%; height: 100%; border: 0; border-radius: 14px 14px 0 0; }
.valid .control { border-bottom-color: var(--valid); }
.invalid .control { border-bottom-color: var(--invalid); }
.valid input.control, .invalid input.control { padding-right: 48px; }
svg { display: none; fill: none; stroke: currentColor; stroke-width: 1.75; stroke-linecap: round; stroke-linejoin: round; }
.box svg { position: absolute; top: 18px; right: 14px; width: 24px; height: 24px; background: var(--field); }
.valid .tick { display: block; color: var(--valid); }
.invalid .warning { display: block; color: var(--invalid); }
[role=alert] { margin: 8px 0 0; font-size: 0.8125rem; color: var(--invalid); }
[role=alert]:empty { display: none; }
#problem { margin: 0; }
.save {
  display: flex; align-items: center; gap: 12px; margin: 0; padding: 16px; font-weight: 400;
  color: var(--saveLabel); border: 2px solid var(--outline); border-radius: 16px;
}
.save input {
  flex: none; width: 24px; height: 24px; margin: 0; border: 2px solid var(--saveOutline); border-radius: 6px;
  appearance: none;
}
.save input:checked { background: var(--saveFill); border-color: var(--saveFill); }
.save svg { position: absolute; width: 24px; height: 24px; padding: 3px; color: var(--saveTick); stroke-width: 3; }
.save input:checked + svg { display: block; }
button {
  min-height: 56px; margin-top: 8px; font: inherit; font-weight: 600; color: var(--buttonText);
  background: var(--button); border: 0; border-radius: 28px; transition: opacity 0.2s;
}
.busy button { opacity: 0.5; }
button:focus-visible, .save input:focus-visible { outline: 2px solid var(--text); outline-offset: -6px; }
`;
