import { City } from './_city';

export default <City kinds={['主城']} head={-200} name={160} />;
