import { SignButton } from './_button';

export default <SignButton sign="左" />;
