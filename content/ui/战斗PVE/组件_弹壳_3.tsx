import { Shell } from './_shell';

export default <Shell far={66} high={112} turns={2.5} />;
