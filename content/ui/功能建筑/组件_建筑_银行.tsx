import { FunctionBuilding } from './_building';

// The gold waits in the yard.
export default <FunctionBuilding head={[-113, 8]} />;
