import { City } from './_city';

export default <City kinds={['物资站']} head={-100} name={72} />;
