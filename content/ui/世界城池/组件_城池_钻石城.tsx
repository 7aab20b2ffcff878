import { City } from './_city';

export default <City kinds={['钻石城']} head={-150} name={110} />;
