export { EnergyNavigation } from './routes';
