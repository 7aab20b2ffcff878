import { Fighter } from './_head';

export default <Fighter isLeft={false} />;
