// Open end: the calls that read promotions and pushes come with the Promotions tab. Until then tests can read and change them.
import './records'
