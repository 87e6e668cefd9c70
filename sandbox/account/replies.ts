import { countries } from '../search/countries'
import { placeLabel } from '../search/records'
import { hasBooked } from '../stays/records'
import type { User } from './records'

/** Returns the data of a signed-in user. `key` is the user's session key. */
export function userReply(user: User, key: string) {
  const { agent, bankAccountInfo, ccInfo, points } = user
  const country = countries.find(({ _id }) => _id === user.country)
  return {
    _id: user._id,
    key,
    name: user.name,
    email: user.email,
    phone: user.phone,
    genId: user.genId,
    country: country && { _id: country._id, code: country.code, name: country.name },
    city: user.city === undefined ? {} : placeLabel(user.city),
    address: user.address,
    idNumber: user.idNumber,
    birthdate: user.birthdate,
    prefLang: user.prefLang,
    agentCode: agent?.agentCode ?? '',
    referralCode: agent?.referralCode ?? '',
    npwp: agent?.npwp ?? '',
    organization: agent?.organization ?? '',
    ...agent?.payout,
    isAmbassador: false,
    isRumoraAgentPatner: agent !== undefined,
    point: points.reduce((sum, { point }) => sum + point, 0),
    isPasswordExists: user.password !== undefined,
    needUpdatePass: user.needUpdatePass,
    canUpdatePhone: user.canUpdatePhone,
    haveUpdateName: user.haveUpdateName,
    haveBooked: hasBooked(user.genId),
    dateCreated: user.dateCreated,
    bankAccountInfo,
    listBankAccount: user.listBankAccount,
    ccInfo: ccInfo && { ...ccInfo, hasXenditToken: ccInfo.xenditToken !== '' },
  }
}
