import { TextButton } from './_button';

export default <TextButton bg="btn-dark" size="large" />;
