/** Props that tell tests and screen readers whether a switch is on. */
export const toggleProps = (testID: string, isOn: boolean) => ({
  testID: `${testID}_${isOn ? 'ON' : 'OFF'}`,
  checked: isOn,
  accessibilityValue: { min: 0, max: 1, now: Number(isOn), text: isOn ? '1' : '0' },
});
