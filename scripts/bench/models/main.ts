import { measureModels } from '@/models/models.bench';

Object.assign(window, { figures: measureModels() });
