using Game.Platform.Bridge;
using Game.Platform.Parts;
using Game.Platform.Sponsors;
using QvApiModels.Event;
using QvApiModels.Store;
using QvEngine.Layouts;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Platform;

/// <content>The names by which the game finds what the parts do; each is explained there.</content>
public sealed partial class PlatformService
{
    // The platform itself
    public void AddActionEventHandler() => _connection.AddActionEventHandler();
    public void DeleteActionEventHandler() => _connection.DeleteActionEventHandler();
    public void CheckInspection(Action<ResCheckInspection> done) => _connection.CheckInspection(done);
    public void CheckInspection() => _connection.CheckInspection();
    public void Request(string path, string jsonParam, string method, bool requireAccessToken, string extraInfo) =>
        _connection.Request(path, jsonParam, method, requireAccessToken, extraInfo);
    public void SendELK(string type, string jsonParam) => _connection.SendELK(type, jsonParam);
    public void SendDownloadLog(string app_version, int status, int file_count, int file_size, string jsonParam) =>
        _connection.SendDownloadLog(app_version, status, file_count, file_size, jsonParam);

    // Signing in and out, and the accounts that lead to a member
    /// <summary>The provider of the next sign-in. It outlives a restart of the game.</summary>
    public static SnsProvider connectingSnsProvider { get; set; } = SnsProvider.Guest;
    public bool GuestLogin => _account.GuestLogin;
    public LoginByFirebaseAuthFirebaseInfo? FirebaseInfo => _account.FirebaseInfo;
    public static SnsProvider GetSnsProviderFromType(string type) => ExtensionSnsProvider.FromTypeString(type);
    public void InitializeSnsProvider() => _account.InitializeSnsProvider();
    public void LoginByFirebaseAuth_Android(Action<ResLoginByFirebaseAuth>? done, Action<LoginByFirebaseAuthFailValue_Android>? fail) =>
        _account.LoginByFirebaseAuth_Android(done, fail);
    public void LoginByFirebaseAuth_iOS(Action<ResLoginByFirebaseAuth>? done, Action<LoginByFirebaseAuthFailValue_iOS>? fail) => _account.LoginByFirebaseAuth_iOS(done, fail);
    public void AutoLoginWithFirebaseAuth_Android(Action<ResLoginByFirebaseAuth>? done, Action<LoginByFirebaseAuthFailValue_Android>? fail) =>
        _account.AutoLoginWithFirebaseAuth_Android(done, fail);
    public void AutoLoginWithFirebaseAuth_iOS(Action<ResLoginByFirebaseAuth>? done, Action<LoginByFirebaseAuthFailValue_iOS>? fail) =>
        _account.AutoLoginWithFirebaseAuth_iOS(done, fail);
    public void LoginByGlobalGuest(Action<ResLoginByGlobalGuest>? done) => _account.LoginByGlobalGuest(done);
    public void LoginByGamePlayIdGuest(Action<ResLoginByGamePlayIdGuest>? done) => _account.LoginByGamePlayIdGuest(done);
    public void ProcessFirebaseError_Android(LoginByFirebaseAuthFailValue_Android value, Action<bool>? done) => _account.ProcessFirebaseError_Android(value, done);
    public void ProcessFirebaseError_iOS(LoginByFirebaseAuthFailValue_iOS value, Action<bool>? done) => _account.ProcessFirebaseError_iOS(value, done);
    public void LinkSNSWithFirebaseAuth_Android(string snsProvider, Action<LoginByFirebaseAuthCallback>? done, Action<LinkSNSWithFirebaseAuthFailCallback_Android>? fail) =>
        _account.LinkSNSWithFirebaseAuth_Android(snsProvider, done, fail);
    public void LinkSNSWithFirebaseAuth_iOS(string snsProvider, Action<LoginByFirebaseAuthCallback>? done, Action<LinkSNSWithFirebaseAuthFailCallback_iOS>? fail) =>
        _account.LinkSNSWithFirebaseAuth_iOS(snsProvider, done, fail);
    public void UnLinkSNSWithFirebaseAuth_Android(string snsProvider, Action<UnlinkByFirebaseAuthCallback>? done, Action<UnlinkByFirebaseAuthFailCallback_Android>? fail) =>
        _account.UnLinkSNSWithFirebaseAuth_Android(snsProvider, done, fail);
    public void UnLinkSNSWithFirebaseAuth_iOS(string snsProvider, Action<UnlinkByFirebaseAuthCallback>? done, Action<UnlinkByFirebaseAuthFailCallback_iOS>? fail) =>
        _account.UnLinkSNSWithFirebaseAuth_iOS(snsProvider, done, fail);
    public bool IsSnsLogin(SnsProvider provider) => _account.IsSnsLogin(provider);
    public bool CheckUnlickSnsLogin() => _account.CheckUnlickSnsLogin();
    public List<SnsProvider> ConnectedSnsProvider() => _account.ConnectedSnsProvider();
    public bool IsGuestConnected() => _account.IsGuestConnected();
    public bool IsSnsSigninWithApple() => _account.IsSnsSigninWithApple();
    public void Logout() => _account.Logout();
    public void LogoutSns() => _account.LogoutSns();
    public void ChangeServer() => _account.ChangeServer();
    public void MakeRoom() => _account.MakeRoom();
    public void LogoutSigninWithApple() => _account.LogoutSigninWithApple();
    public void LogoutByFirebaseAuth(Action? done) => _account.LogoutByFirebaseAuth(done);
    public void LeaveMember(Action<bool>? done) => _account.LeaveMember(done);

    // What the player agreed to, and the platform's pages
    public void SetAgree(bool agree, bool adTermsAgree, bool adNightAgree) => _consent.SetAgree(agree, adTermsAgree, adNightAgree);
    public bool IsAgreePolicy() => _consent.IsAgreePolicy();
    public void SetPublisherPolicy(bool agree) => _consent.SetPublisherPolicy(agree);
    public void SetAdvertisePolicyLocal(bool adTermsAgree, bool adNightAgree) => _consent.SetAdvertisePolicyLocal(adTermsAgree, adNightAgree);
    public void SetAdvertisePolicy(bool adTermsAgree, bool adNightAgree) => _consent.SetAdvertisePolicy(adTermsAgree, adNightAgree);
    public void SetAdvertisePolicyAfterPlatformLogin() => _consent.SetAdvertisePolicyAfterPlatformLogin();
    public bool IsAdvertiseTerm() => _consent.IsAdvertiseTerm();
    public bool IsAdvertiseNightTerm() => _consent.IsAdvertiseNightTerm();
    public void CheckPublisherPolicy(Action<ResCheckPublisherPolicy>? done) => _consent.CheckPublisherPolicy(done);
    public void CheckPublisherPolicy() => _consent.CheckPublisherPolicy();
    public bool CheckPublisherPolicyWithNation(string nation_cd) => _consent.CheckPublisherPolicyWithNation(nation_cd);
    public void OpenTermsAndPolicy() => _consent.OpenTermsAndPolicy();
    public void OpenPrivacyPolicy() => _consent.OpenPrivacyPolicy();
    public void OpenPersonalPolicy() => _consent.OpenPersonalPolicy();
    public static bool HasCustomerCenter => Consent.HasCustomerCenter;
    public void OpenCustomerCenterV2() => _consent.OpenCustomerCenterV2();
    public void OpenTermDetail(RefundRaw refundRaw) => _consent.OpenTermDetail(refundRaw);
    internal void SendEMail() => _mail.SendEMail();

    // Where the player is at home
    public string ip => _nation.ip;
    public string NationCode { get => _nation.NationCode; set => _nation.NationCode = value; }
    public string GetNationCode() => _nation.GetNationCode();
    public string GetLocalCode() => _nation.GetLocalCode();
    public Task InitiaizeNationCode() => _nation.InitiaizeNationCode();
    public bool GeoIPRequest(string ip) => _nation.GeoIPRequest(ip);
    public Task GetExternalIPAddress() => _nation.GetExternalIPAddress();
    public string GetLocalIPAddress() => _nation.GetLocalIPAddress();
    public string GetIP(ADDRESSFAM family) => _nation.GetIP(family);

    // The store
    /// <summary>The store that sells packages for money.</summary>
    public IPackageStore PackageStore => _store;
    public string? StoreName => _store.StoreName;
    public bool IsOneStore => Host.IsOneStore;
    public bool IsHuawei => Host.IsHuawei;
    /// <summary>The store as purchases name it.</summary>
    public StoreType StoreType => IsOneStore ? StoreType.OneStore : IsHuawei ? StoreType.Huawei : StoreType.Android;
    public void InitializeIAPProduct() => _store.InitializeIAPProduct();
    public void InitialzeSkuInfo() => _store.InitialzeSkuInfo();
    public void GetAllPriceLocalization(Action? done) => _store.GetAllPriceLocalization(done);
    public void GetPriceLocalizationCache(Action? done) => _store.GetPriceLocalizationCache(done);
    public Task GetPriceLocalization(List<string> productList, Action? done) => _store.GetPriceLocalization(productList, done);
    public void ParseSkuInfo(string msg, GetPriceType type) => _store.ParseSkuInfo(msg, type);
    public List<string> GetSkuList() => _store.GetSkuList();
    public bool EnableIAP() => _store.EnableIAP();
    public Task GetPrice(string id, Action<string> done) => _store.GetPrice(id, done);
    public void GetPriceLocalizationSubs() => _store.GetPriceLocalizationSubs();
    public void RestoreCompletedPurchases() => _store.RestoreCompletedPurchases();
    public void RestoreAllTransaction() => _store.RestoreAllTransaction();
    public void Purchase(string storeInAppId, Action<int, string, string> done) => _store.Purchase(storeInAppId, done);
    public void FinishPurchase(string purchaseId, string payId) => _store.FinishPurchase(purchaseId, payId);
    public void FinishWithPurchaseToken(string purchaseToken, string payId, ZLEventHandler? handler) => _store.FinishWithPurchaseToken(purchaseToken, payId, handler);
    public void RetryUnfinishedPurchase(Action<string, string, string, string, string> done) => _store.RetryUnfinishedPurchase(done);

    // Rewarded adverts
    /// <summary>A load has ended: -1 with "success", or the code and the words of the failure. The flag tells whether the player waits for it.</summary>
    public event Action<int, string, bool>? Action_AdLoaded { add => _adverts.Action_AdLoaded += value; remove => _adverts.Action_AdLoaded -= value; }
    public event Action? Action_AdOpening { add => _adverts.Action_AdOpening += value; remove => _adverts.Action_AdOpening -= value; }
    public event Action? Action_AdClosed { add => _adverts.Action_AdClosed += value; remove => _adverts.Action_AdClosed -= value; }
    public event Action? Action_AdRewarded { add => _adverts.Action_AdRewarded += value; remove => _adverts.Action_AdRewarded -= value; }
    public void ThreadSafe_InitializeAdMob() => _adverts.ThreadSafe_InitializeAdMob();
    public void InitializeAdMobUnitId() => _adverts.InitializeAdMobUnitId();
    public void SetAdMobServerSideVerificationData(string userId, string memberId) => _adverts.SetAdMobServerSideVerificationData(userId, memberId);
    public void ThreadSafe_RequestAndShowAd() => _adverts.ThreadSafe_RequestAndShowAd();
    public void ThreadSafe_RequestAndLoadRewardedAd(bool requestToServer) => _adverts.ThreadSafe_RequestAndLoadRewardedAd(requestToServer);
    public void ThreadSafe_ShowAd() => _adverts.ThreadSafe_ShowAd();

    // Alarms and messages
    public void RegisterAlarm(int alarmId, long intervalTime, string jsonMessage) => _alarms.RegisterAlarm(alarmId, intervalTime, jsonMessage);
    public void CancelAlarm(int alarmId) => _alarms.CancelAlarm(alarmId);
    public void CancelAllAlarm() => _alarms.CancelAllAlarm();
    public void AddCampaignMaxAPAlarm(long intervalTime) => _alarms.AddCampaignMaxAPAlarm(intervalTime);
    public void AddExpeditionReturnAlarm(int slot, long intervalTime) => _alarms.AddExpeditionReturnAlarm(slot, intervalTime);
    public void AddLeagueWarOpenAlarm(long intervalTime) => _alarms.AddLeagueWarOpenAlarm(intervalTime);
    public void AddSkyIslandOpenAlarm(long intervalTime) => _alarms.AddSkyIslandOpenAlarm(intervalTime);
    public void AddGuildRaidOpenAlarm(long intervalTime) => _alarms.AddGuildRaidOpenAlarm(intervalTime);
    public void AddChallengeTowerOpenAlarm(long intervalTime) => _alarms.AddChallengeTowerOpenAlarm(intervalTime);
    public void SetPushAllow(bool allow) => _alarms.SetPushAllow(allow);
    public bool IsPushAllow() => _alarms.IsPushAllow();
    public void SetLocalPushAllow(bool allow) => _alarms.SetLocalPushAllow(allow);
    public bool IsLocalPushAllow() => _alarms.IsLocalPushAllow();
    public bool HasUserAllowedLocalContentPush() => _alarms.HasUserAllowedLocalContentPush();
    public void SetUserAllowedLocalContentPush(bool isOn) => _alarms.SetUserAllowedLocalContentPush(isOn);
    public bool HasUserAllowedLocalPushType(int alarmId) => _alarms.HasUserAllowedLocalPushType(alarmId);
    public void SetUserAllowedLocalPushType(int alarmId, bool onOff) => _alarms.SetUserAllowedLocalPushType(alarmId, onOff);

    // What the game tells of its use
    public string ADID => _tracking.ADID;
    public void InitialzeAdvertisingID() => _tracking.InitialzeAdvertisingID();
    public void TrackLaunch() => _tracking.TrackLaunch();
    public void InitializeVeskEvent(int memberId, long userId) => _tracking.InitializeVeskEvent(memberId, userId);
    public void SendVeskEvent(TS1_EventType type, TS2_EventType what, TS_EventProcessType process, params string[] args) => _tracking.SendVeskEvent(type, what, process, args);
    public void SendVeskEvent(TS2_EventType what, TS_EventProcessType process) => _tracking.SendVeskEvent(what, process);
    public void SendVeskEventIngame(GameMode gameMode, TS_EventProcessType process, params string[] args) => _tracking.SendVeskEventIngame(gameMode, process, args);
    public void SendAppsFlyerEvent(TS2_EventType what, TS_EventProcessType process) => _tracking.SendAppsFlyerEvent(what, process);
    public void AppEventPrologueMovie(int type) => _tracking.AppEventPrologueMovie(type);
    public void AppEventLevelup(int level) => _tracking.AppEventLevelup(level);
    public void AppEventClearCampaign(int chapter, int stage) => _tracking.AppEventClearCampaign(chapter, stage);
    public void AppEventPurchase(int shopId, int count, int beforeTotalPrice, int totalPrice, string priceAmountUsd) =>
        _tracking.AppEventPurchase(shopId, count, beforeTotalPrice, totalPrice, priceAmountUsd);
    public void AppEventWithdraw() => _tracking.AppEventWithdraw();
    public void AppEventDownload() => _tracking.AppEventDownload();
    public void AppEventJoin() => _tracking.AppEventJoin();
    public void AppEventNickname() => _tracking.AppEventNickname();
    public void AppEventTutorial(string resourceName) => _tracking.AppEventTutorial(resourceName);
    public void AppEventContentsOpen(ContentsType contentsType) => _tracking.AppEventContentsOpen(contentsType);
    public void AppEventGuildRaid(long count) => _tracking.AppEventGuildRaid(count);
    public void AppEventLogin(int count) => _tracking.AppEventLogin(count);
    public void AppsFlyerEventStartEvent() => _tracking.AppsFlyerEventStartEvent();
    public void AnalyticsEventAppStart() => _tracking.AnalyticsEventAppStart();

    // Crash reports
    public void SetCrashlyticsIdentifier(string identifier) => _crashes.SetCrashlyticsIdentifier(identifier);
    public void SetCrashlyticsInfo(string version, string server, string userId, string nickName, int level) =>
        _crashes.SetCrashlyticsInfo(version, server, userId, nickName, level);
    public void SetCrashlyticsNickname(string nickName) => _crashes.SetCrashlyticsNickname(nickName);
    public void SetCrashlyticsUserLevel(int level) => _crashes.SetCrashlyticsUserLevel(level);
    public void CrashlyticsLogException(string message) => _crashes.CrashlyticsLogException(message);
    public void CrashlyticsLog(string message) => _crashes.CrashlyticsLog(message);

    // Those who make films about the game, and achievements
    [NotInLayout]
    public WithCPS WithCPS => _sponsorship.WithCPS;
    public Task AskForSponsor(string userId) => _sponsorship.AskForSponsor(userId);
    public Task TellSponsorOfPayment(string receipt, long amount, string userId, string nickname, string server) =>
        _sponsorship.TellSponsorOfPayment(receipt, amount, userId, nickname, server);
    public void ReportSponsorFault(CPSNetworkException fault, string name) => _sponsorship.ReportSponsorFault(fault, name);
    public ISnsProvider GetSnsService() => _achievements.GetSnsService();
    public void ShowAchievement(EventInfoResponse? res) => _achievements.ShowAchievement(res);
}
