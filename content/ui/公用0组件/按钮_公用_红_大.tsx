import { TextButton } from './_button';

export default <TextButton bg="btn-red" size="large" />;
