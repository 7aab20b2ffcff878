import { TextButton } from './_button';

export default <TextButton bg="btn-green" size="large" />;
