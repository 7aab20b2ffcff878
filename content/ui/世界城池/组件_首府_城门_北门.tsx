import { gate } from './_city';

/** Its name stands above it: below lies the city. */
export default gate({ head: -170, name: -112 });
