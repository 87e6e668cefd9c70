import './events'
