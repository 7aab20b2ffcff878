import { SignButton } from './_button';

export default <SignButton sign="减" w={52} />;
