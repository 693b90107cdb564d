import type { Service } from '../../core/service';

export const moneyService: Service = { name: 'money', routes: [] };
