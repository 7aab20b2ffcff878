import { City } from './_city';

export default <City kinds={['城镇_1', '城镇_2', '城镇_3']} head={-90} name={66} />;
