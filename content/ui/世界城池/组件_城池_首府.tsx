import { City } from './_city';

export default <City kinds={['首府']} head={-330} name={250} force={-400} />;
