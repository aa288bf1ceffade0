/*
 * Gives the fixed choices of the bridge as enums whose member names and numbers are both part of
 * the messages. ParamBuilder and ZLParams send members by name, through ToString or nameof, while
 * PropertyBuilder casts them to int, and the ready answers in Constants carry a ResponseCode as a
 * number with its name as the message. Renaming a member can therefore change a request just as
 * renumbering one can change the setup.
 */
namespace Game.Platform.Bridge;

/// <content>The words of the platform that go over the bridge as names or numbers.</content>
public static partial class Constants
{
    /// <summary>
    /// Request parameters carry the name, such as "ANDROID". The numbers 0 to 5 agree with
    /// PlatformCd; only WINPC has no partner there.
    /// </summary>
    public enum DeviceCd
    {
        IPHONE = 0,
        IPAD = 1,
        ANDROID = 2,
        WEB = 3,
        WP = 4,
        WINDOWS = 5,
        WINPC = 6,
    }

    public enum PlatformCd
    {
        IPHONE = 0,
        IPAD = 1,
        ANDROID = 2,
        WEB = 3,
        WP = 4,
        WINDOWS = 5,
    }

    public enum LocalCd
    {
        KOR = 0,
        JPN = 1,
        CHN = 2,
        GLOBAL = 3,
    }

    public enum Locale
    {
        KR = 0,
        EN = 1,
        JP = 2,
    }

    /// <summary>
    /// NONE is -1, so an unset variable of this type, which is 0, means the dashboard and not "no
    /// view".
    /// </summary>
    public enum ViewKind
    {
        NONE = -1,
        DASHBOARD_LEADERBOARD_ACHIEVEMENT = 0,
        PROMOTION_BANNER = 1,
        INSPECTION_BANNER = 2,
        CUSTOMER_CENTER = 3,
        FRIEND_BLOCK = 4,
        PROFILE_CHANGE = 5,
    }

    public enum RatioType
    {
        UNKNOWN_SUBSCRIPTION_UPGRADE_DOWNGRADE_POLICY = 0,
        IMMEDIATE_WITH_TIME_PRORATION = 1,
        IMMEDIATE_AND_CHARGE_PRORATED_PRICE = 2,
        IMMEDIATE_WITHOUT_PRORATION = 3,
        DEFERRED = 4,
    }

    /// <summary>
    /// Response in Constants turns TIMEOUT into response_code 100 with result_msg "TIMEOUT";
    /// SUCCESS gives response_code 0 and no message.
    /// </summary>
    public enum ResponseCode
    {
        SUCCESS = 0,
        TIMEOUT = 100,
        HTTP_STATUS_FAIL = 200,
        LOGIC_FAIL = 300,
        MARKET_FAIL = 400,
        USER_CANCEL = 500,
        UNKNOWN = 600,
        PERMISSION_REQUIRED = 900,
    }

    /// <summary>
    /// The members are in lower case because ParamBuilder.Provider sends the name exactly as it is
    /// written here.
    /// </summary>
    public enum ServiceProvider
    {
        facebook = 0,
        google = 1,
        naver = 2,
        kakao = 3,
        zorlaplus = 4,
        bbm = 5,
        gamecenter = 6,
    }

    /// <summary>
    /// PropertyBuilder takes NONE as the order to leave the key out, so -1 is not sent. An unset
    /// variable is 0, which is KAKAO.
    /// </summary>
    public enum PlatformCode
    {
        NONE = -1,
        KAKAO = 0,
        T_GAME_CENTER = 1,
        DAUM = 2,
        NAVER = 3,
        BAND = 4,
    }

    /// <summary>
    /// ParamMap sends the names. Y is 0 here, so a cast to a number does not give the usual 1 for
    /// yes.
    /// </summary>
    public enum YN
    {
        Y = 0,
        N = 1,
    }

    public enum Gender
    {
        F = 0,
        M = 1,
    }

    public enum ProfileType
    {
        nickname = 0,
        gender = 1,
        image = 2,
        area = 3,
    }

    public enum Push
    {
        gcm = 0,
        apns = 1,
        wns = 2,
    }

    public enum HttpMethod
    {
        POST = 0,
        GET = 1,
    }

    /// <summary>
    /// Each member is one bit, so that services can be joined: ZL_GOOGLE | ZL_KAKAO is 1 + 8 = 9. A
    /// new member needs the next free bit, 32.
    /// </summary>
    [Flags]
    public enum SupportService
    {
        ZL_GOOGLE = 1,
        ZL_FACEBOOK = 2,
        ZL_NAVER = 4,
        ZL_KAKAO = 8,
        ZL_BAND = 16,
    }

    [Flags]
    public enum SupportPlatform
    {
        ZL_ANDROID = 1,
        ZL_IOS = 2,
        ZL_WSA = 4,
        ZL_WINDOWS = 8,
        ZL_WEB = 16,
    }

    public enum TargetServer
    {
        VESK_QA = 3,
        VESK_LIVE = 4,
    }

    /// <summary>
    /// Sent as a number; 0, DEBUG, is also what PropertyBuilder starts with.
    /// </summary>
    public enum LogLevel
    {
        DEBUG = 0,
        ERROR = 1,
    }

    /// <summary>Whose account a member can be tied to. The numbers between belong to partners that this game does not know.</summary>
    public enum SnsCd
    {
        TWT = 0,
        FB = 1,
        GOOGLE = 2,
        WEIBO = 3,
        KAIXIN = 4,
        ZORLA = 5,
        RENREN = 6,
        CONTACT = 7,
        KAKAO = 8,
        SHARE = 9,
        DAUM = 11,
        NAVER = 12,
        BAND = 15,
    }

    public static class Android
    {
        public enum Permission
        {
            READ_CALENDAR = 0,
            WRITE_CALENDAR = 1,
            CAMERA = 2,
            READ_CONTACTS = 3,
            WRITE_CONTACTS = 4,
            GET_ACCOUNTS = 5,
            ACCESS_FINE_LOCATION = 6,
            ACCESS_COARSE_LOCATION = 7,
            RECORD_AUDIO = 8,
            READ_PHONE_STATE = 9,
            CALL_PHONE = 10,
            READ_CALL_LOG = 11,
            WRITE_CALL_LOG = 12,
            ADD_VOICEMAIL = 13,
            USE_SIP = 14,
            PROCESS_OUTGOING_CALLS = 15,
            BODY_SENSORS = 16,
            SEND_SMS = 17,
            RECEIVE_SMS = 18,
            READ_SMS = 19,
            RECEIVE_WAP_PUSH = 20,
            RECEIVE_MMS = 21,
            READ_EXTERNAL_STORAGE = 22,
            WRITE_EXTERNAL_STORAGE = 23,
            POST_NOTIFICATIONS = 24,
            SCHEDULE_EXACT_ALARM = 25,
        }

        public enum ScreenOrientation
        {
            LANDSCAPE = 0,
            PORTRAIT = 1,
            SENSOR_LANDSCAPE = 2,
        }

        /// <summary>
        /// PropertyBuilder sends the number, so ONESTORE goes out as 5 and the deprecated members
        /// keep their numbers taken.
        /// </summary>
        public enum Market
        {
            GOOGLEPLAY = 0,
            TSTORE_deprecate = 1,
            OLLEHMARKET_deprecate = 2,
            OZSTORE_deprecate = 3,
            NSTORE_deprecate = 4,
            ONESTORE = 5,
            HUAWEI = 6,
        }
    }

    public static class iOS
    {
        /// <summary>
        /// The bits add up: both landscape sides give 4 + 8 = 12, and ALL is 1 + 2 + 4 + 8 = 15.
        /// </summary>
        [Flags]
        public enum SupportedScreenOrientation
        {
            PORTRAIT = 1,
            PORTRAITUPSIDEDOWN = 2,
            LANDSCAPELEFT = 4,
            LANDSCAPERIGHT = 8,
            ALL = 15,
        }

        public enum PurchaseVersion
        {
            V2 = 2,
            V3 = 3,
        }
    }
}
