import { Selected } from './_select';

export default <Selected tint="amber" />;
