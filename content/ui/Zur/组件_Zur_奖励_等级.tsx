import { Level } from './_level';

export default <Level h={116} />;
