import { gate } from './_city';

/** Its name stands above it: below lies the city. */
export default gate({ head: -180, name: -128 });
