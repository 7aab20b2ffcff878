import { Candidate } from './_team';

export default <Candidate name="text_name" power="text_power" />;
