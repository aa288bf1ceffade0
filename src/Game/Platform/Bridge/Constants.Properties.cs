/*
 * Fixes the spelling of the setup keys under which PropertyBuilder stores its values and which it
 * then writes into its JSON. Declaring a key here sends nothing by itself: it must also stand in
 * that builder's Order array and have a value there. The texts are what the receiving side matches
 * on, so changing one changes the message even though the C# code still compiles. As constants
 * they are copied into the assemblies that use them, which must be rebuilt after a change.
 */
namespace Game.Platform.Bridge;

/// <content>The keys of the properties with which the platform is set up.</content>
public static partial class Constants
{
    public static class Properties
    {
        public const string APP_ID = "app_id";
        public const string APP_KEY = "app_key";
        public const string APP_SECRET = "app_secret";
        public const string DISPLAY_SDK_VERSION = "display_sdk_version";
        /// <summary>
        /// The builder's setter for this key takes a flag, so what is sent is true or false and not
        /// a length of time.
        /// </summary>
        public const string REQUEST_TIMEOUT = "request_timeout";
        public const string REQUIRE_AGE_VERIFICATION = "require_age_verification";
        public const string ENABLE_CAMERA_GALLERY_PROFILE = "enable_camera_gallery_profile";
        public const string ALLOW_VM = "allow_vm";
        public const string OLD_POLICY = "old_policy";
        public const string SHARE_UDID = "share_udid";
        public const string IS_DSA = "is_dsa";
        public const string USE_URLSESSION = "use_urlsession";
        public const string INSPECTION_ALERT = "inspection_alert";
        public const string FIREBASE_AUTH_USE = "firebase_auth_use";
        public const string USE_ANALYTICS = "use_analytics";
        /// <summary>
        /// In spite of its prefix this key stands in the builder's Order, so it is sent whenever it
        /// has been set.
        /// </summary>
        public const string IOS_USE_FACEBOOK_AD_TRACKING = "ios_use_facebook_ad_tracking";
        public const string LOG_LEVEL = "log_level";
        public const string TARGET_SERVER = "target_server";
        public const string USE_RETRY_UNFINISHED_PURCHASE_ONLOGIN = "use_retry_unfinished_purchase_onlogin";
        public const string EXTRA_SESSION_INFO = "extra_session_info";
        public const string EXTERNAL_PLATFORM_SESSION_ID = "external_platform_session_id";
        /// <summary>
        /// Holds the number of a PlatformCode, such as 3 for NAVER; for NONE the builder leaves the
        /// key out.
        /// </summary>
        public const string EXTERNAL_PLATFORM_CODE = "external_platform_code";
        public const string EXTERNAL_ACCESS_TOKEN = "external_access_token";
        public const string EXTERNAL_NICKNAME = "external_nickname";
        public const string EXTERNAL_PROFILE_IMG_URL = "external_profile_img_url";
        public const string ANDROID_SCREEN_ORIENTATION = "android_screen_orientation";
        public const string ANDROID_CSBOARD_ORIENTATION = "android_csboard_orientation";
        public const string ANDROID_TARGET_COUNTRY = "android_target_country";
        public const string ANDROID_TARGET_MARKET = "android_target_market";
        public const string ANDROID_TSTORE_APPLICATION_ID = "android_tstore_application_id";
        public const string ANDROID_ONESTORE_APPLICATION_ID = "android_onestore_application_id";
        public const string ANDROID_DISABLE_REFERRER_RECEIVER_CHECK = "android_disable_referrer_receiver_check";
        public const string USE_IMEI = "use_imei";
        /// <summary>
        /// PropertyBuilder keeps the iOS orientation under the name of its own method and not under
        /// this key, so Build does not return it.
        /// </summary>
        public const string IOS_SUPPORTED_ORIENTATIONS = "ios_supported_orientations";
        public const string IOS_CSBOARD_ORIENTATION = "ios_csboard_orientation";
        public const string IOS_USE_ZL_IN_APP_PURCHASE = "ios_use_zl_in_app_purchase";
        public const string IOS_IN_APP_PURCHASE_VERSION = "ios_in_app_purchase_version";
        public const string IOS_USE_NEW_PURCHASE = "ios_use_new_purchase";
        public const string WINDOWS_STORE_APP_VERSION = "windows_store_app_version";
    }
}
