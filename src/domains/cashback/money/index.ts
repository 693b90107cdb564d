export { BankIcon } from './bank/BankIcon';
