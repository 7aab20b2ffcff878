import { SignButton } from './_button';

export default <SignButton sign="说明" w={52} />;
