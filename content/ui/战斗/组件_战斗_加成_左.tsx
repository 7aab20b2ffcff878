import { Bonus } from './_bonus';

export default <Bonus align="left" />;
