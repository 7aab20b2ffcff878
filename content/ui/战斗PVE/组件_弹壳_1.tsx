import { Shell } from './_shell';

export default <Shell far={92} high={86} turns={2} />;
