/*
 * Holds request parameters in nullable properties and turns them into text pairs on demand.
 * ToDictionary passes each property to a ParamMap method that decides the spelling and skips null,
 * so the chain there fixes key, format and order together. A property that is added here but not
 * to that chain is never sent. Unlike ParamBuilder there are no starting values: a fresh object
 * gives an empty dictionary.
 */
using static Game.Platform.Bridge.Constants;

namespace Game.Platform.Bridge;

/// <summary>The parameters of a platform request as a record; what is left null or empty is not sent.</summary>
public sealed class ZLParams
{
    /// <summary>
    /// Null leaves the key out, while 0 is a value and is sent as "0".
    /// </summary>
    public int? AppId { get; set; }
    public string? AppKey { get; set; }
    public string? AppSecret { get; set; }
    public string? AppVersion { get; set; }
    public string? Udid { get; set; }
    public string? AccessToken { get; set; }
    public string? CheckToken { get; set; }
    public string? VeskWebToken { get; set; }
    public string? OsVersion { get; set; }
    /// <summary>
    /// Sent by its member name, such as "ANDROID", and left out when null; no device is assumed.
    /// </summary>
    public DeviceCd? DeviceCd { get; set; }
    public SnsCd? SnsCd { get; set; }
    public Locale? Locale { get; set; }
    public string? ExtraInfo { get; set; }
    public string? DeviceToken { get; set; }
    public string? InappId { get; set; }
    /// <summary>
    /// Three states: true sends "Y", false sends "N", and null sends nothing. Other flags of this
    /// class are spelled "True" and "False", as ToDictionary chooses for each.
    /// </summary>
    public bool? CheckFirst { get; set; }
    public string? Receipt { get; set; }
    public string? ProductId { get; set; }
    public string? PayId { get; set; }
    public string? ExternUserSrl { get; set; }
    public string? MemberId { get; set; }

    /// <summary>Sent as "memberIds".</summary>
    public string? MemberIds { get; set; }

    /// <summary>Sent as "member_ids".</summary>
    public string? Member_Ids { get; set; }

    /// <summary>Shares its key with <see cref="AppleAuthCode"/>: at most one of the two may be set.</summary>
    public string? Code { get; set; }
    public bool? Use { get; set; }
    public long? Score { get; set; }
    public int? Start { get; set; }
    public int? Size { get; set; }

    /// <summary>Is sent even when it is empty.</summary>
    public string? Provider { get; set; }
    public string? ProviderClientId { get; set; }
    public string? ProviderUserSrl { get; set; }
    public string? ProviderAccessToken { get; set; }
    public string? ProviderRefreshToken { get; set; }
    /// <summary>
    /// If this and Code both hold text, ToDictionary throws an ArgumentException, because ParamMap
    /// adds keys and does not overwrite them.
    /// </summary>
    public string? AppleAuthCode { get; set; }
    public bool? Ad { get; set; }
    public bool? AdNight { get; set; }
    /// <summary>
    /// A long, as are the other numeric ids below; it is written with the invariant culture, so no
    /// group separators get in.
    /// </summary>
    public long? ChosenMemberId { get; set; }
    public bool? MobSvc { get; set; }
    public bool? Privacy { get; set; }
    public bool? IsForce { get; set; }
    public long? DistrictSrl { get; set; }
    public long? CountrySrl { get; set; }
    public int? Depth { get; set; }
    public bool? AgreeMarketing { get; set; }
    public bool? AgreeMobileService { get; set; }
    public bool? AgreeVesk { get; set; }
    public bool? AgreePrivacy { get; set; }
    public string? Token { get; set; }
    public string? PackageList { get; set; }
    /// <summary>
    /// Each option has its own key and is judged alone, so Option3 can be sent while Option1 is
    /// missing.
    /// </summary>
    public string? Option1 { get; set; }
    public string? Option2 { get; set; }
    public string? Option3 { get; set; }
    public string? Option4 { get; set; }
    public string? Option5 { get; set; }
    public string? Captcha { get; set; }
    public string? Feeling { get; set; }
    public string? AccountSrl { get; set; }
    public bool? Merge { get; set; }
    public string? Version { get; set; }
    /// <summary>
    /// A key of its own beside DeviceCd: setting one does not fill in the other.
    /// </summary>
    public PlatformCd? PlatformCd { get; set; }
    /// <summary>
    /// Goes under another key than Ad, just as AdNightAgree does beside AdNight, so the pairs do
    /// not stand in for each other.
    /// </summary>
    public bool? AdTermsAgree { get; set; }
    public bool? AdNightAgree { get; set; }
    public string? StoreId { get; set; }
    public string? Tid { get; set; }
    public string? UserPayload { get; set; }
    public string? SignedData { get; set; }
    public string? Data { get; set; }
    public string? GameAuth { get; set; }
    public string? Referrer { get; set; }
    public string? DeviceId { get; set; }
    public bool? IsReview { get; set; }
    public bool? RewardOnly { get; set; }
    public string? RewardId { get; set; }
    public string? SnsUserSrl { get; set; }
    public bool? Block { get; set; }
    /// <summary>
    /// Sent as "True" or "False" and not as "Y" or "N", although the name suggests the latter.
    /// </summary>
    public bool? UseYn { get; set; }

    /// <summary>
    /// Reads the properties at the moment of the call into a new map, so later changes to this
    /// object do not reach a dictionary already handed out, nor the other way round.
    /// </summary>
    public Dictionary<string, string> ToDictionary()
    {
        // The order of the chain is the order in which pairs are added, and it is kept apart from
        // ParamBuilder's Order: a change in one does not carry over to the other. Number, Name,
        // YesNo and TrueFalse all end in Text, which drops null and empty text and throws on a key
        // that is already there.
        var map = new ParamMap()
            .Number(Params.APP_ID, AppId).Text(Params.APP_KEY, AppKey).Text(Params.APP_SECRET, AppSecret).Text(Params.APP_VERSION, AppVersion)
            .Text(Params.UDID, Udid).Text(Params.ACCESS_TOKEN, AccessToken).Text(Params.CHECK_TOKEN, CheckToken)
            .Text(Params.VESK_WEB_TOKEN, VeskWebToken).Text(Params.OS_VERSION, OsVersion)
            .Name(Params.DEVICE_CD, DeviceCd).Name(Params.SNS_CD, SnsCd).Name(Params.LOCALE, Locale)
            .Text(Params.EXTRA_INFO, ExtraInfo).Text(Params.DEVICE_TOKEN, DeviceToken).Text(Params.INAPP_ID, InappId)
            .YesNo(Params.CHECK_FIRST_YN, CheckFirst)
            .Text(Params.RECEIPT, Receipt).Text(Params.PRODUCT_ID, ProductId).Text(Params.PAY_ID, PayId).Text(Params.EXTERN_USER_SRL, ExternUserSrl)
            .Text(Params.MEMBER_ID, MemberId).Text(Params.MEMBERIDS, MemberIds).Text(Params.MEMBER_IDS, Member_Ids).Text(Params.CODE, Code)
            .TrueFalse(Params.USE, Use).Number(Params.SCORE, Score).Number(Params.START, Start).Number(Params.SIZE, Size);
        // Add is called directly because Text would drop an empty provider: "" is sent as an empty
        // pair, and only null is left out. It breaks the chain here so that the provider keeps its
        // place between the size and the provider's client id.
        if (Provider is not null) map.Add(Params.PROVIDER, Provider);
        // The chain returns the same map that it fills, so the pairs added above are part of the
        // result.
        return map
            .Text(Params.PROVIDER_CLIENT_ID, ProviderClientId).Text(Params.PROVIDER_USER_SRL, ProviderUserSrl)
            .Text(Params.PROVIDER_ACCESS_TOKEN, ProviderAccessToken).Text(Params.PROVIDER_REFRESH_TOKEN, ProviderRefreshToken)
            .Text(Params.APPLE_AUTH_CODE, AppleAuthCode)
            .YesNo(Params.AD_YN, Ad).YesNo(Params.AD_NIGHT_YN, AdNight).Number(Params.CHOSEN_MEMBER_ID, ChosenMemberId)
            .YesNo(Params.MOB_SVC_YN, MobSvc).YesNo(Params.PRIVACY_YN, Privacy).YesNo(Params.IS_FORCE, IsForce)
            .Number(Params.DISTRICT_SRL, DistrictSrl).Number(Params.COUNTRY_SRL, CountrySrl).Number(Params.DEPTH, Depth)
            .YesNo(Params.AGREE_MARKETING_YN, AgreeMarketing).YesNo(Params.AGREE_MOBILE_SERVICE_YN, AgreeMobileService)
            .YesNo(Params.AGREE_VESK_YN, AgreeVesk).YesNo(Params.AGREE_PRIVACY_YN, AgreePrivacy)
            .Text(Params.TOKEN, Token).Text(Params.PACKAGE_LIST, PackageList)
            .Text(Params.OPTION1, Option1).Text(Params.OPTION2, Option2).Text(Params.OPTION3, Option3).Text(Params.OPTION4, Option4).Text(Params.OPTION5, Option5)
            .Text(Params.CAPTCHA, Captcha).Text(Params.FEELING, Feeling).Text(Params.ACCOUNT_SRL, AccountSrl)
            .YesNo(Params.MERGE_YN, Merge).Text(Params.VERSION, Version).Name(Params.PLATFORM_CD, PlatformCd)
            .YesNo(Params.AD_TERMS_AGREE_YN, AdTermsAgree).YesNo(Params.AD_NIGHT_AGREE_YN, AdNightAgree)
            .Text(Params.STOREID, StoreId).Text(Params.TID, Tid).Text(Params.USERPAYLOAD, UserPayload).Text(Params.SIGNEDDATA, SignedData)
            .Text(Params.DATA, Data).Text(Params.GAMEAUTH, GameAuth).Text(Params.REFERRER, Referrer).Text(Params.DEVICE_ID, DeviceId)
            .TrueFalse(Params.IS_REVIEW, IsReview).TrueFalse(Params.REWARD_ONLY, RewardOnly)
            .Text(Params.REWARD_ID, RewardId).Text(Params.SNS_USER_SRL, SnsUserSrl)
            .TrueFalse(Params.BLOCK, Block).TrueFalse(Params.USE_YN, UseYn);
    }
}
