import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { ListKit } from './index';

const { Container, Row } = ListKit;

const linesIn = (container: Element) =>
  [...container.querySelectorAll('*')].filter((element) => getComputedStyle(element).height === '1px').length;

test.each([
  [{}, 2],
  [{ topSeparator: true, bottomSeparator: true }, 4],
])('three rows with %j are parted by %d lines', (props, lines) => {
  const { container } = render(
    <Container.Grouped {...props}>
      {['a', 'b', 'c'].map((title) => (
        <Row.Text key={title} title={title} />
      ))}
    </Container.Grouped>,
  );
  expect(linesIn(container)).toBe(lines);
  expect(screen.getAllByRole('listitem')).toHaveLength(3);
});

test('only the last row takes its own style', () => {
  render(
    <Container.Grouped rowStyle={{ opacity: 0.5 }} lastRowStyle={{ opacity: 0.7 }}>
      {false}
      <Row.Text title="a" />
      <Row.Text title="b" />
    </Container.Grouped>,
  );
  const opacities = screen.getAllByRole('listitem').map((row) => getComputedStyle(row).opacity);
  expect(opacities).toEqual(['0.5', '0.7']);
});

test.each(['Grouped', 'Spaced'] as const)('a row that can’t be drawn leaves the others: %s', (kind) => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  const Broken = () => {
    throw new Error('No amount');
  };
  const List = Container[kind];
  render(
    <List>
      <Row.Text title="a" />
      <Broken />
      <Row.Text title="c" />
    </List>,
  );
  expect(screen.getAllByRole('listitem').map(({ textContent }) => textContent)).toEqual(['a', 'c']);
  log.mockRestore();
});

test('empty children leave no gap', () => {
  render(
    <Container.Spaced title="Services">
      {null}
      <Row.Text title="a" />
      {false}
    </Container.Spaced>,
  );
  expect(screen.getAllByRole('listitem')).toHaveLength(1);
  expect(screen.getByRole('heading').textContent).toBe('Services');
});

test('a setting flips once, wherever its row is pressed, and is one switch to a screen reader', () => {
  function Setting() {
    const [isOn, setIsOn] = useState(false);
    return <Row.Toggle title="Push" checked={isOn} switchDataTest="switch" onPress={() => setIsOn(!isOn)} />;
  }
  render(<Setting />);
  const row = screen.getByRole('switch', { name: 'Push' });
  const isOn = () => row.getAttribute('aria-checked');
  fireEvent.click(screen.getByText('Push'));
  expect(isOn()).toBe('true');
  fireEvent.click(screen.getByTestId('switch'));
  expect(isOn()).toBe('false');
  fireEvent.keyDown(row, { key: ' ' });
  expect(isOn()).toBe('true');
});

test('a setting shows no switch while it is saved, or when it can only be read', () => {
  render(
    <>
      <Row.Toggle title="Saving" switchDataTest="switch" isLoading onPress={() => {}} />
      <Row.Toggle title="Fixed" switchDataTest="switch" checked />
    </>,
  );
  expect(screen.queryByTestId('switch')).toBeNull();
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(screen.getAllByRole('switch')).toHaveLength(1);
});

test('a choice says whether it is the chosen one', () => {
  const onPress = jest.fn();
  render(
    <Container.Grouped role="radiogroup">
      <Row.Selection title="Email" selected onPress={onPress} />
      <Row.Selection title="Post" onPress={onPress} />
    </Container.Grouped>,
  );
  const choices = screen.getAllByRole('radio');
  expect(choices.map((choice) => choice.getAttribute('aria-checked'))).toEqual(['true', 'false']);
  fireEvent.keyDown(choices[1]!, { key: ' ' });
  expect(onPress).toHaveBeenCalledTimes(1);
});
