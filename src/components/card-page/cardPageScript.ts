/**
 * The script of the card page. It reads `PAGE_KEY`, `TODAY` and the first `COLORS`; the app passes later colours to `paint`.
 * The app acts on the messages "resize", "unavailable" and "token-created". The other messages are for debugging.
 */
export const CARD_PAGE_SCRIPT = String.raw`
const ERRORS = {
  full_name: 'Name is not valid',
  expiry_date: 'Expiry date is not valid',
  'spreedly-number': 'Card number is not valid',
  'spreedly-cvv': 'CVV is not valid',
};
/** The vendor's field names, each with the field that shows its errors. */
const FIELDS = {
  number: 'spreedly-number',
  cvv: 'spreedly-cvv',
  month: 'expiry_date',
  year: 'expiry_date',
  full_name: 'full_name',
};

const byId = (id) => document.getElementById(id);
const form = byId('form');
const fullName = byId('full_name');
const expiry = byId('expiry_date');
const problem = byId('problem');
let colors;
let isReady = false;
/** The vendor's last report about the card number and the CVV, which the page itself can't read. */
let stored;

const post = (type, data) =>
  window.ReactNativeWebView?.postMessage(JSON.stringify({ type, data, key: PAGE_KEY }));
const resize = () => post('resize', { height: document.documentElement.offsetHeight });

function mark(id, isValid, error = ERRORS[id]) {
  const field = byId(id).closest('.field');
  field.classList.toggle('valid', isValid);
  field.classList.toggle('invalid', !isValid);
  field.querySelector('[role=alert]').textContent = isValid ? '' : error;
}

const isNameValid = () => fullName.value.length >= 3;

function isExpiryValid() {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(expiry.value) ?? [];
  const yearsLeft = Number(year) - (TODAY.year % 100);
  return yearsLeft >= 0 && yearsLeft <= 20 && (yearsLeft > 0 || Number(month) >= TODAY.month);
}

function styleVendorFields() {
  const font = 'font-family: "Work Sans", sans-serif; font-size: 1rem;';
  for (const field of ['number', 'cvv']) {
    Spreedly.setStyle(field, font + 'padding: 0 16px; background: ' + colors.field + '; color: ' + colors.text + ';');
  }
  Spreedly.setStyle('placeholder', 'color: ' + colors.placeholder + ';');
}

function paint(given) {
  colors = given;
  for (const [role, color] of Object.entries(colors)) {
    document.documentElement.style.setProperty('--' + role, color);
  }
  if (isReady) styleVendorFields();
}

fullName.addEventListener('blur', () => {
  post('changeName', { text: fullName.value });
  post('changeNameLength', { textLength: fullName.value.length });
  post('Name', { logic: isNameValid() ? 'Valid name logic' : 'Invalid name logic' });
  mark('full_name', isNameValid());
});

expiry.addEventListener('input', ({ inputType }) => {
  const { value } = expiry;
  post('changeDate', { event: inputType, text: value });
  if (inputType === 'deleteContentBackward') {
    if (value.length === 2) expiry.value = value[0];
    return;
  }
  const digits = value.replace(/^(\d)\s*\//, '0$1').replace(/\D/g, '');
  // A pasted date may have the whole year.
  const year = digits.slice(2).replace(/^20(?=\d\d)/, '');
  if (digits.length >= 2) expiry.value = digits.slice(0, 2) + '/' + year.slice(0, 2);
});
expiry.addEventListener('blur', () => {
  post('dateValue', { text: expiry.value });
  mark('expiry_date', isExpiryValid());
});

const leave = {
  number() {
    post('blur & Number', stored);
    const isValid = Boolean(stored?.validNumber && stored.luhnValid);
    post(isValid ? 'blur&number IF CONDITION' : 'blur&number ELSE CONDITION', stored);
    mark('spreedly-number', isValid);
  },
  cvv() {
    post('blur & CVV', stored);
    mark('spreedly-cvv', Boolean(stored?.validCvv));
  },
};

form.addEventListener('submit', (event) => {
  event.preventDefault();
  problem.textContent = '';
  Spreedly.validate();
});

function submit(inputProperties) {
  post('validation', { inputProperties });
  const results = {
    full_name: isNameValid(),
    expiry_date: isExpiryValid(),
    'spreedly-number': inputProperties.validNumber,
    'spreedly-cvv': inputProperties.validCvv,
  };
  post('hasErrors', { validFullName: results.full_name, validExpiryDate: results.expiry_date });
  const failed = Object.keys(results).filter((id) => !results[id]);
  for (const id of failed) mark(id, false);
  if (failed.length === 0) {
    const [month, year] = expiry.value.split('/');
    Spreedly.tokenizeCreditCard({ full_name: fullName.value, month, year: '20' + year });
    form.classList.add('busy');
    post('submitted', { success: true });
  }
  resize();
}

function startAnew() {
  form.reset();
  form.classList.remove('busy');
  stored = undefined;
  for (const field of document.querySelectorAll('.field')) field.classList.remove('valid', 'invalid');
  Spreedly.reload();
}

paint(COLORS);
window.addEventListener('resize', resize);

if (window.Spreedly) {
  Spreedly.on('ready', () => {
    isReady = true;
    styleVendorFields();
    Spreedly.setPlaceholder('number', '16 digits');
    Spreedly.setPlaceholder('cvv', '3 digits');
    Spreedly.setFieldType('number', 'text');
    Spreedly.setNumberFormat('prettyFormat');
    resize();
  });
  Spreedly.on('validation', submit);
  Spreedly.on('fieldEvent', (name, event, activeElement, inputData) => {
    post('onFieldEvent', { name, event, activeElement, inputData });
    if (event === 'input') {
      post('beforeCloning', inputData);
      stored = { ...inputData };
    }
    if (event === 'focus' || event === 'blur') {
      byId(FIELDS[name]).classList.toggle('focused', event === 'focus');
    }
    if (event === 'blur') leave[name]();
    resize();
  });
  Spreedly.on('errors', (errors) => {
    form.classList.remove('busy');
    for (const { field, message } of errors) {
      post('errors array', { errors: message });
      if (FIELDS[field]) mark(FIELDS[field], false, message);
      else problem.textContent = message;
    }
    resize();
  });
  Spreedly.on('paymentMethod', (token, spreedlyResponse) => {
    const saveCardDetails = byId('saveCardDetails')?.checked ?? false;
    post('token-created', { token, spreedlyResponse, saveCardDetails });
    startAnew();
  });
  Spreedly.init(ENVIRONMENT_KEY, { numberEl: 'spreedly-number', cvvEl: 'spreedly-cvv' });
} else {
  post('unavailable');
}
`;
