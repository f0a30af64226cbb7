import { HybrisAuthenticationService } from '../services/HybrisAuthenticationService';

export const { forgetTokens } = HybrisAuthenticationService;

export const ownSteps: Record<string, () => unknown> = {};
