import { City } from './_city';

export default <City kinds={['要塞']} head={-100} name={76} />;
