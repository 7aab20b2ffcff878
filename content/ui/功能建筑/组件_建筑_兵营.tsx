import { BESIDE, FunctionBuilding } from './_building';

// The kind of its soldiers stands at the left of the name.
export default <FunctionBuilding head={[BESIDE, 64]} />;
