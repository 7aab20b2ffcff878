import { SignButton } from './_button';

export default <SignButton sign="加" w={52} />;
