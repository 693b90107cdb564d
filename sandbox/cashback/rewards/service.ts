import type { Service } from '../../core/service';

export const rewardsService: Service = { name: 'rewards', routes: [] };
