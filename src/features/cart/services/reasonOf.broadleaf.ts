export { getAddtoBasketError as reasonOf } from '../broadleaf/getAddtoBasketError';
