import { Unlocked } from './_select';

export default <Unlocked tint="gold" />;
