using System.Globalization;
using Game.Platform.Bridge;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Storage;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>What the player agreed to, and the platform's own pages.</summary>
internal sealed class Consent(PlatformService platform) : PlatformPart(platform)
{
    /// <summary>The player has agreed in this run, and the platform has yet to hear of it.</summary>
    private bool _agree;

    /// <summary>Whether somebody answers there: the deployment has an address for it.</summary>
    public static bool HasCustomerCenter => ZorlaPlusSettings.Hosts.SupportMail != "";

    /// <summary>Keeps the player's answers to the terms and to reminders by day and by night.</summary>
    public void SetAgree(bool agree, bool adTermsAgree, bool adNightAgree)
    {
        _agree = agree;
        Platform.AgreePolicy = agree.ToString();
        SetPublisherPolicy(agree);
        SetAdvertisePolicyLocal(adTermsAgree, adNightAgree);
        Platform.SetLocalPushAllow(adTermsAgree);
    }

    public bool IsAgreePolicy() => string.Equals(Preferences.GetString(PrefKey.AgreePolicy), bool.TrueString, StringComparison.OrdinalIgnoreCase);

    public void SetPublisherPolicy(bool agree)
    {
        Log.Info("ZL::SetPublisherPolicy");
        Bridge.SetPublisherPolicy(agree);
    }

    /// <summary>Keeps the answers on the device until the member is known.</summary>
    public void SetAdvertisePolicyLocal(bool adTermsAgree, bool adNightAgree)
    {
        Log.Info($"ZL::SetAdvertisePolicyLocal : adTermsAgree ({adTermsAgree}),  adTermsAgree ({adNightAgree})");
        Bridge.SetAdvertisePolicyLocal(adTermsAgree, adNightAgree);
    }

    /// <summary>Keeps the answers with the member, and confirms them to the player with the date, as some countries ask for.</summary>
    public void SetAdvertisePolicy(bool adTermsAgree, bool adNightAgree)
    {
        Log.Info($"ZL::SetAdvertisePolicy : adTermsAgree ({adTermsAgree}),  adTermsAgree ({adNightAgree})");
        Bridge.SetAdvertisePolicy(adTermsAgree, adNightAgree, false);
        var today = Host.Today.ToLocalTime();
        Host.ShowToast(string.Format(
            CultureInfo.InvariantCulture, LocalText.GetSystemString("Sys_Push_Popup"), today.Year, today.Month, today.Day, Answer(adTermsAgree), Answer(adNightAgree)));

        static string Answer(bool agrees) => LocalText.GetSystemString(agrees ? "Sys_Push_Popup_Agree" : "Sys_Push_Popup_Refuse");
    }

    /// <summary>Sends what the player agreed to at this start, once.</summary>
    public void SetAdvertisePolicyAfterPlatformLogin()
    {
        if (!_agree) return;
        SetAdvertisePolicy(IsAdvertiseTerm(), IsAdvertiseNightTerm());
        _agree = false;
    }

    public bool IsAdvertiseTerm()
    {
        bool agrees = Bridge.IsAdvertiseTerm();
        Log.Info($"ZL::IsAdvertiseTerm : {agrees}");
        return agrees;
    }

    public bool IsAdvertiseNightTerm()
    {
        bool agrees = Bridge.IsAdvertiseNightTerm();
        Log.Info($"ZL::IsAdvertiseNightTerm : {agrees}");
        return agrees;
    }

    public void CheckPublisherPolicy(Action<ResCheckPublisherPolicy>? done) =>
        Bridge.CheckPublisherPolicy(new ZLEventHandler(_ => done?.Invoke(new ResCheckPublisherPolicy(true)), _ => done?.Invoke(new ResCheckPublisherPolicy(false))));

    public void CheckPublisherPolicy()
    {
        Log.Info("ZL::CheckPublisherPolicy");
        Bridge.CheckPublisherPolicy(PolicyLog());
    }

    public bool CheckPublisherPolicyWithNation(string nation_cd)
    {
        Log.Info($"ZL::CheckPublisherPolicyWithNation nation{nation_cd}");
        Bridge.CheckPublisherPolicy(nation_cd, PolicyLog());
        return true;
    }

    public void OpenTermsAndPolicy()
    {
        Log.Info("ZL::OpenTermsAndPolicy");
        Bridge.OpenTermsAndPolicy(Platform.GetNationCode());
    }

    public void OpenPrivacyPolicy()
    {
        Log.Info("OpenPrivacyPolicy");
        Bridge.OpenPrivacyPolicy(Platform.GetNationCode());
    }

    public void OpenPersonalPolicy()
    {
        Log.Info("OpenPersonalPolicy");
        Bridge.OpenPersonalPolicy();
    }

    public void OpenCustomerCenterV2()
    {
        string code = Platform.GetLocalCode();
        Log.Info($"ZL::OpenCustomerCenter force_lang : {code} b");
        Bridge.OpenCustomerCenter(code, "b");
    }

    /// <summary>Opens a legal notice in the browser. Where the deployment has no such page, the platform's own terms are shown.</summary>
    public void OpenTermDetail(RefundRaw refundRaw)
    {
        var hosts = ZorlaPlusSettings.Hosts;
        (string host, string path) = refundRaw switch
        {
            RefundRaw.JPRawMoney => (hosts.GameSite, "/fsa/"),
            RefundRaw.JPRaw => (hosts.GameSite, "/sct/"),
            _ => (hosts.TermsSite, string.Create(CultureInfo.InvariantCulture, $"/www/mobile/global/terms?anchor=tos16&app_id={ZorlaPlusSettings.ZorlaAppId}")),
        };
        if (host == "") OpenTermsAndPolicy();
        else Host.OpenUrl($"https://{host}{path}");
    }

    private static ZLEventHandler PolicyLog() => new(static msg => Say($"CheckPublisherPolicy succ: {msg}"), static msg => Say($"CheckPublisherPolicy fail: {msg}"));
}
