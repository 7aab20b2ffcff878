import { Shell } from './_shell';

export default <Shell far={128} high={58} turns={1.6} />;
