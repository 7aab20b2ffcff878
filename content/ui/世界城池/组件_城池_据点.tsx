import { City } from './_city';

export default <City kinds={['据点_1', '据点_2', '据点_3']} head={-70} name={44} />;
