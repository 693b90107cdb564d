const DAY = 86_400_000;

const ukDay = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/London' });
const ukHour = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/London',
  hour: 'numeric',
  hour12: false,
});

/** The time of the draw on the day of `moment`: 11:00 in the UK. */
export function drawOn(moment: Date) {
  const inWinter = new Date(`${ukDay.format(moment)}T11:00:00Z`);
  return new Date(inWinter.getTime() - (Number(ukHour.format(inWinter)) - 11) * 3_600_000);
}

/** The first draw after a payment, which includes the payment, or after another draw. */
export function drawAfter(moment: Date) {
  const draw = drawOn(moment);
  return draw > moment ? draw : drawOn(new Date(draw.getTime() + DAY));
}

/** The last draw until `moment`. */
export function latestDraw(moment: Date) {
  const today = drawOn(moment);
  return today <= moment ? today : drawOn(new Date(today.getTime() - DAY));
}
