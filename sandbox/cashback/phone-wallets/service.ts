import type { Service } from '../../core/service';

export const phoneWalletsService: Service = { name: 'phone-wallets', routes: [] };
