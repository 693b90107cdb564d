import type { Service } from '../../core/service';

export const onboardingService: Service = { name: 'onboarding', routes: [] };
