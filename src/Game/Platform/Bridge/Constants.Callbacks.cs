namespace Game.Platform.Bridge;

/// <content>The methods that the answers of the platform name. Those of a failure have "Fail" in them.</content>
public static partial class Constants
{
    public static class Callbacks
    {
        public const string ON_LOGIN = "onLogin";
        public const string ON_LOGIN_FAIL = "onLoginFail";
        public const string ON_LOGOUT = "onLogout";
        public const string ON_LOGOUT_FAIL = "onLogoutFail";
        public const string ON_PURCHASE = "onPurchase";
        public const string ON_PURCHASE_FAIL = "onPurchaseFail";
        public const string ON_RESTORE_COMPLETED_PURCHASES = "onRestoreCompletedPurchases";
        public const string ON_RESTORE_COMPLETED_PURCHASES_FAIL = "onRestoreCompletedPurchasesFail";
        public const string ON_RESTORE_COMPLETED = "onRestoreCompleted";
        public const string ON_RESTORE_COMPLETED_FAIL = "onRestoreCompletedFail";
        public const string ON_REQUEST = "onRequest";
        public const string ON_REQUEST_FAIL = "onRequestFail";
        public const string ON_CHECK_PUBLISHER_POLICY = "onCheckPublisherPolicy";
        public const string ON_CHECK_PUBLISHER_POLICY_FAIL = "onCheckPublisherPolicyFail";
        public const string ON_CHECK_SUBSCRIPTION_STATUS = "onCheckSubscriptionStatus";
        public const string ON_CHECK_SUBSCRIPTION_STATUS_FAIL = "onCheckSubscriptionStatusFail";
        public const string ON_LINK = "onLink";
        public const string ON_LINK_FAIL = "onLinkFail";
        public const string ON_UNLINK = "onUnlink";
        public const string ON_UNLINK_FAIL = "onUnlinkFail";
        public const string ON_SWAP = "onSwap";
        public const string ON_SWAP_FAIL = "onSwapFail";
        public const string ON_GRANT_PERMISSIONS = "onGrantPermissions";
        public const string ON_GRANT_PERMISSIONS_FAIL = "onGrantPermissionsFail";
        public const string ON_GET_MEMBER = "onGetMember";
        public const string ON_GET_MEMBER_FAIL = "onGetMemberFail";
        public const string ON_PRICE_LOCALIZATION = "onPriceLocalization";
        public const string ON_PRICE_LOCALIZATION_FAIL = "onPriceLocalizationFail";
        public const string ON_PRICE_LOCALIZATION_CACHE = "onPriceLocalizationCache";
        public const string ON_PRICE_LOCALIZATION_CACHE_FAIL = "onPriceLocalizationCacheFail";
        public const string ON_PUSH_GROUP = "onPushGroup";
        public const string ON_PUSH_GROUP_FAIL = "onPushGroupFail";
        public const string ON_CONFLICT = "onConflict";
        public const string ON_CONFLICT_FAIL = "onConflictFail";
        public const string ON_LEAVE = "onLeave";
        public const string ON_LEAVE_FAIL = "onLeaveFail";
        public const string ON_PROMOTION = "onPromotion";
        public const string ON_PROMOTION_FAIL = "onPromotionFail";
        public const string ON_VIEW_CLOSE = "onViewClose";
        public const string ON_VIEW_ERROR = "onViewError";
        public const string ON_RETRY_PURCHASE = "onRetryPurchase";
        public const string ON_RETRY_UNFINISHED_PURCHASE_START = "onRetryUnfinishedPurchaseStart";
        public const string ON_RETRY_UNFINISHED_PURCHASE_END = "onRetryUnfinishedPurchaseEnd";
        public const string ON_UNFINISHED_PURCHASE_ITEM_COUNT = "onUnfinishedPurchaseItemCount";
        public const string ON_RECEIVE_NOTIFICATION = "onReceiveNotification";
        public const string ON_UNFINISH_PURCHASE_COUNT = "onUnfinishPurchaseCount";
        public const string ON_FORCE_CLOSE = "onForceClose";
        public const string ON_INSPECTION = "onInspection";
        public const string ON_FINISH_PURCHASE = "onFinishPurchase";
        public const string ON_CREDENTIAL_STATUS = "onCredentialStatus";
    }
}
