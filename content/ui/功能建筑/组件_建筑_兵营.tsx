import { FunctionBuilding } from './_building';

export default <FunctionBuilding />;
