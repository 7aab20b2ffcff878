import { City } from './_city';

export default <City kinds={['首府']} head={-330} name={90} force={-400} />;
