/*
 * Gathers request parameters as text through chained setters and hands them out as a dictionary.
 * Every setter turns its value into text and passes it to Set, which stores it, or removes the key
 * when the text is null or empty. Build then walks the fixed Order array and picks the keys that
 * have a value. A new parameter therefore needs both a setter and a place in Order; without the
 * place its value is stored but silently left out. Flags have three different spellings, depending
 * on the key.
 */
using System.Globalization;
using static Game.Platform.Bridge.Constants;

namespace Game.Platform.Bridge;

/// <summary>Collects the parameters of a platform request, call by call. They are sent in one order, whatever the order of the calls.</summary>
public sealed class ParamBuilder
{
    /// <summary>
    /// Build uses this both as the sequence and as the filter of what is sent. Each key may stand
    /// here only once, since a repeated one would make ToDictionary throw as soon as it has a
    /// value.
    /// </summary>
    private static readonly string[] Order =
    [
        Params.APP_ID, Params.APP_KEY, Params.APP_SECRET, Params.APP_VERSION, Params.UDID, Params.ACCESS_TOKEN, Params.EMAIL, Params.PASSWORD,
        Params.OS_VERSION, Params.DEVICE_CD, Params.LOCALE, Params.EXTRA_INFO, Params.DEVICE_TOKEN, Params.INAPP_ID, Params.CHECK_FIRST_YN,
        Params.RECEIPT, Params.PRODUCT_ID, Params.PAY_ID, Params.EXTERN_ACCESS_TOKEN, Params.MEMBER_ID, Params.MEMBERIDS, Params.MEMBER_IDS,
        Params.ALLOW, Params.MESSAGE, Params.NICKNAME, Params.PROFILE_IMG_URL, Params.PHONE_NUMBER, Params.CODE, Params.USE, Params.APP_FRIEND_ONLY,
        Params.ZL_FRIEND_ONLY, Params.SCORE, Params.START, Params.SIZE, Params.NEW_FRIEND, Params.PROVIDER, Params.PROVIDER_CLIENT_ID,
        Params.PROVIDER_USER_SRL, Params.PROVIDER_ACCESS_TOKEN, Params.PROVIDER_REFRESH_TOKEN, Params.CI, Params.CI_ISSUE_DATE, Params.AD_YN,
        Params.AD_NIGHT_YN, Params.MEMBER_CI, Params.CHOSEN_MEMBER_ID, Params.MOB_SVC_YN, Params.PRIVACY_YN, Params.OFFLINE, Params.IS_FORCE,
        Params.GENDER, Params.DISTRICT_SRL, Params.COUNTRY_SRL, Params.DEPTH,
    ];

    /// <summary>
    /// Device and locale have a value from the start, so even an untouched builder yields these two
    /// pairs. The enums are written with Constants in front because inside this class the bare
    /// names DeviceCd and Locale mean the setter methods.
    /// </summary>
    private readonly Dictionary<string, string> _values = new()
    {
        [Params.DEVICE_CD] = nameof(Constants.DeviceCd.IPHONE),
        [Params.LOCALE] = nameof(Constants.Locale.KR),
    };

    /// <summary>
    /// The starting values are already in place when this runs, as field initializers come before
    /// the constructor's body. An empty token leaves no pair.
    /// </summary>
    public ParamBuilder(string accessToken) => AccessToken(accessToken);

    public ParamBuilder(string appId, string appKey, string appSecret) => AppId(appId).AppKey(appKey).AppSecret(appSecret);

    public ParamBuilder()
    {
    }

    public ParamBuilder AppId(string value) => Set(Params.APP_ID, value);

    public ParamBuilder AppKey(string value) => Set(Params.APP_KEY, value);

    public ParamBuilder AppSecret(string value) => Set(Params.APP_SECRET, value);

    public ParamBuilder AppVersion(string value) => Set(Params.APP_VERSION, value);

    public ParamBuilder Udid(string value) => Set(Params.UDID, value);

    public ParamBuilder AccessToken(string value) => Set(Params.ACCESS_TOKEN, value);

    public ParamBuilder Email(string value) => Set(Params.EMAIL, value);

    public ParamBuilder Password(string value) => Set(Params.PASSWORD, value);

    public ParamBuilder OsVersion(string value) => Set(Params.OS_VERSION, value);

    /// <summary>
    /// Replaces the starting IPHONE. A member's name is not empty, so this setter can change the
    /// pair but not remove it.
    /// </summary>
    public ParamBuilder DeviceCd(DeviceCd value) => Set(Params.DEVICE_CD, value.ToString());

    public ParamBuilder Locale(Locale value) => Set(Params.LOCALE, value.ToString());

    public ParamBuilder ExtraInfo(string value) => Set(Params.EXTRA_INFO, value);

    public ParamBuilder DeviceToken(string value) => Set(Params.DEVICE_TOKEN, value);

    public ParamBuilder InappId(string value) => Set(Params.INAPP_ID, value);

    /// <summary>
    /// False is sent as "N" and not left out; only a call that is never made leaves the key away.
    /// </summary>
    public ParamBuilder CheckFirst(bool value) => Set(Params.CHECK_FIRST_YN, value ? "Y" : "N");

    public ParamBuilder Receipt(string value) => Set(Params.RECEIPT, value);

    public ParamBuilder ProductId(string value) => Set(Params.PRODUCT_ID, value);

    public ParamBuilder PayId(string value) => Set(Params.PAY_ID, value);

    public ParamBuilder ExternAccessToken(string value) => Set(Params.EXTERN_ACCESS_TOKEN, value);

    public ParamBuilder MemberId(string value) => Set(Params.MEMBER_ID, value);

    /// <summary>
    /// This and Member_Ids write to two different keys. Setting one does not replace the other, and
    /// both are sent if both are set.
    /// </summary>
    public ParamBuilder MemberIds(string value) => Set(Params.MEMBERIDS, value);

    public ParamBuilder Member_Ids(string value) => Set(Params.MEMBER_IDS, value);

    /// <summary>
    /// Gives "True" or "False" with a capital letter, as bool.ToString does, unlike the "Y" and "N"
    /// of most flags here.
    /// </summary>
    public ParamBuilder Allow(bool value) => Set(Params.ALLOW, value.ToString());

    public ParamBuilder Message(string value) => Set(Params.MESSAGE, value);

    public ParamBuilder Nickname(string value) => Set(Params.NICKNAME, value);

    public ParamBuilder ProfileImgUrl(string value) => Set(Params.PROFILE_IMG_URL, value);

    public ParamBuilder PhoneNumber(string value) => Set(Params.PHONE_NUMBER, value);

    public ParamBuilder Code(string value) => Set(Params.CODE, value);

    public ParamBuilder Use(bool value) => Set(Params.USE, value.ToString());

    /// <summary>
    /// The one flag that is spelled "1" or "0"; its neighbour ZLFriendOnly uses "Y" and "N".
    /// </summary>
    public ParamBuilder AppFriendOnly(bool value) => Set(Params.APP_FRIEND_ONLY, value ? "1" : "0");

    public ParamBuilder ZLFriendOnly(bool value) => Set(Params.ZL_FRIEND_ONLY, value ? "Y" : "N");

    /// <summary>
    /// The invariant culture keeps the digits and the minus sign the same whatever the device's
    /// language. Zero is sent as "0", since only empty text removes a key.
    /// </summary>
    public ParamBuilder Score(long value) => Set(Params.SCORE, value.ToString(CultureInfo.InvariantCulture));

    public ParamBuilder Start(int value) => Set(Params.START, value.ToString(CultureInfo.InvariantCulture));

    public ParamBuilder Size(int value) => Set(Params.SIZE, value.ToString(CultureInfo.InvariantCulture));

    public ParamBuilder NewFriend(bool value) => Set(Params.NEW_FRIEND, value ? "Y" : "N");

    public ParamBuilder Provider(ServiceProvider value) => Set(Params.PROVIDER, value.ToString());

    public ParamBuilder ProviderClientId(string value) => Set(Params.PROVIDER_CLIENT_ID, value);

    public ParamBuilder ProviderUserSrl(string value) => Set(Params.PROVIDER_USER_SRL, value);

    public ParamBuilder ProviderAccessToken(string value) => Set(Params.PROVIDER_ACCESS_TOKEN, value);

    public ParamBuilder ProviderRefershToken(string value) => Set(Params.PROVIDER_REFRESH_TOKEN, value);

    public ParamBuilder Ci(string value) => Set(Params.CI, value);

    public ParamBuilder CiIssueDate(string value) => Set(Params.CI_ISSUE_DATE, value);

    public ParamBuilder Ad(bool value) => Set(Params.AD_YN, value ? "Y" : "N");

    public ParamBuilder AdNight(bool value) => Set(Params.AD_NIGHT_YN, value ? "Y" : "N");

    public ParamBuilder MemberCi(string value) => Set(Params.MEMBER_CI, value);

    public ParamBuilder ChosenMemberId(long value) => Set(Params.CHOSEN_MEMBER_ID, value.ToString(CultureInfo.InvariantCulture));

    public ParamBuilder MobSvc(bool value) => Set(Params.MOB_SVC_YN, value ? "Y" : "N");

    public ParamBuilder Privacy(bool value) => Set(Params.PRIVACY_YN, value ? "Y" : "N");

    public ParamBuilder Offline(string value) => Set(Params.OFFLINE, value);

    public ParamBuilder IsForce(bool value) => Set(Params.IS_FORCE, value ? "Y" : "N");

    /// <summary>
    /// Takes free text and not the Gender enum, so the caller answers for the spelling.
    /// </summary>
    public ParamBuilder Gender(string value) => Set(Params.GENDER, value);

    public ParamBuilder DistrictSrl(long value) => Set(Params.DISTRICT_SRL, value.ToString(CultureInfo.InvariantCulture));

    public ParamBuilder CountrySrl(long value) => Set(Params.COUNTRY_SRL, value.ToString(CultureInfo.InvariantCulture));

    public ParamBuilder Depth(int value) => Set(Params.DEPTH, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Makes a new dictionary on each call, so the builder can be changed and built again without
    /// touching an earlier result. After Score(5) and then MemberId("7") the pairs are added as
    /// device, locale, member id, score, because Order decides and not the calls.
    /// </summary>
    public Dictionary<string, string> Build() => Order.Where(_values.ContainsKey).ToDictionary(static key => key, key => _values[key]);

    /// <summary>
    /// The last call for a key wins: Score(5) followed by Score(7) sends "7".
    /// </summary>
    private ParamBuilder Set(string key, string? value)
    {
        // An empty text takes back an earlier value instead of sending an empty pair.
        if (string.IsNullOrEmpty(value)) _values.Remove(key);
        else _values[key] = value;
        // Returning the same builder is what lets the calls be chained; no copy is made.
        return this;
    }
}
