// The script in each of the card vendor's two fields. The number field also gets the CVV, and reports on both.
(() => {
  const input = document.querySelector('input');
  const placeholder = document.querySelector('#placeholder');
  const isNumber = input.name === 'number';
  let key;
  let page;
  let neighbour;
  let code = '';
  let isGrouped = false;

  const digits = () => input.value.replace(/\D/g, '');

  /** The Luhn check of a card number. */
  const isCheckDigitRight = (number) =>
    [...number].reverse().reduce((sum, digit, place) => {
      const counted = Number(digit) * (place % 2 ? 2 : 1);
      return sum + (counted > 9 ? counted - 9 : counted);
    }, 0) %
      10 ===
    0;

  const cardTypeOf = (number) => (number[0] === '4' ? 'visa' : /^[25]/.test(number) ? 'master' : 'unknown');

  function state() {
    const number = digits();
    const luhnValid = number.length > 0 && isCheckDigitRight(number);
    return {
      cardType: cardTypeOf(number),
      numberLength: number.length,
      cvvLength: code.length,
      luhnValid,
      validNumber: luhnValid && number.length === 16 && cardTypeOf(number) !== 'unknown',
      validCvv: /^\d{3}$/.test(code),
    };
  }

  // `page` is the port to the page around this frame. It is missing until that page has sent it.
  const tell = (event, ...details) => page?.postMessage({ event, details });
  const report = (name, event) => tell('fieldEvent', name, event, name, state());

  async function tokenize(details) {
    try {
      const response = await fetch('cards', {
        method: 'POST',
        body: JSON.stringify({ ...details, key, number: digits(), code }),
      });
      const { errors, card } = await response.json();
      if (errors) tell('errors', errors);
      else tell('paymentMethod', card.token, card);
    } catch {
      tell('errors', [{ message: "We couldn't check your card. Please try again." }]);
    }
  }

  const commands = {
    style: (css) => (input.style.cssText = css),
    placeholderStyle: (css) => (placeholder.textContent = `::placeholder { opacity: 1; ${css} }`),
    placeholder: (text) => (input.placeholder = text),
    type: (type) => (input.type = type),
    format: (format) => (isGrouped = format === 'prettyFormat'),
    validate: () => tell('validation', state()),
    tokenize,
    clear() {
      input.value = '';
      code = '';
      if (isNumber) neighbour?.postMessage({ command: 'clear' });
    },
  };

  const fromNeighbour = ({ data: { command, event, value } }) => {
    if (command) commands[command]();
    if (!event) return;
    code = value;
    report('cvv', event);
  };

  for (const event of ['input', 'focus', 'blur']) {
    input.addEventListener(event, () => {
      if (isNumber && isGrouped && event === 'input') {
        const grouped = digits().replace(/(.{4})(?=.)/g, '$1 ');
        // Setting the value moves the cursor to the end, so it is only set if it differs.
        if (grouped !== input.value) input.value = grouped;
      }
      if (isNumber) report('number', event);
      else neighbour?.postMessage({ event, value: digits() });
    });
  }

  window.addEventListener(
    'message',
    ({ data, ports }) => {
      key = data.key;
      [page, neighbour] = ports;
      page.onmessage = ({ data: { command, value } }) => commands[command](value);
      neighbour.onmessage = fromNeighbour;
      tell('started');
    },
    { once: true },
  );
})();
