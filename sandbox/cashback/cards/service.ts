import type { Service } from '../../core/service';

export const cardsService: Service = { name: 'cards', routes: [] };
