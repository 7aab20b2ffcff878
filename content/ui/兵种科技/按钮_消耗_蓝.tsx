import { CostlyButton } from './_costlyButton';

export default <CostlyButton bg="btn-blue" />;
