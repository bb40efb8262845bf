import { SessionPreferences, User, UserProfile } from '../classes/user';
import { IntensityEnum, MasteringStyleEnum } from '../enums/mastering';
import { generateId } from './generateId';
import { mockBuilder } from './mockBuilder';
import { sample } from './sample';
import { SampleUserId } from './sampleValues';

export const aUser = () => mockBuilder(new User(SampleUserId, 'FirstName', 'LastName', false));

export const anUserProfile = () =>
  sample(new UserProfile(), {
    id: generateId('user', 1),
    city: 'city',
    country: 'country',
    email: 'email',
    firstname: 'firstname',
    fullname: 'firstname lastname',
    homePage: 'homepage',
    initials: 'fl',
    lastname: 'lastname',
    libraryId: 'library-id',
    preferredCulture: 'preferred-culture',
    profilePicture72Url: 'profile-picture-72-url',
    profilePicture360Url: 'profile-picture-360-url',
    sendMarketingEmail: false,
    state: 'state',
  });

export const aSessionPreferences = () =>
  sample(new SessionPreferences(), {
    defaultMasteringIntensity: IntensityEnum.High,
    defaultProductionStyle: MasteringStyleEnum.Warm,
    hasAutomaticMastering: true,
    hasDesktopNotifications: true,
    isSubscribedToTavroExclusivePromotions: true,
    isSubscribedToTavroNewsLetter: true,
    isSubscribedToTavroSamplesNewsLetter: true,
    isSubscribedToTavroUpdates: true,
    isSubscribedToPersonalizedTips: true,
  });
