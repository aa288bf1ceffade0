/*
 * Hands the platform its properties and asks it to open its own pages, such as customer service,
 * terms and privacy. The calls go out through Tell without an id or a slot, so a caller hears
 * nothing back from them directly. Overloads of one page share a platform name: customer service
 * fills absent values with empty texts, while ShowTerms leaves them out.
 */
namespace Game.Platform.Bridge;

/// <content>Setting up the platform, and the pages that it shows itself.</content>
public sealed partial class ZLPlugController
{
    /// <summary>Gives the platform its properties, which hold the application's secrets and are never logged.</summary>
    public void Initialize(string jsonString)
    {
        ZLUtils.Log("ZL::Initialize - jsonString:");
        // Uses the same platform operation as SetProperties; the two differ in their log line.
        Tell("setProperties", jsonString);
    }

    public void SetProperties(string jsonString)
    {
        ZLUtils.Log("ZL::SetProperties");
        Tell("setProperties", jsonString);
    }

    public void OpenCustomerCenter()
    {
        ZLUtils.Log("ZL::OpenCustomerCenter");
        // This page takes two arguments in all three overloads, with an empty text for what the
        // caller did not give.
        Tell("openCustomerCenter", "", "");
    }

    public void OpenCustomerCenter(string nation_cd)
    {
        ZLUtils.Log($"ZL::OpenCustomerCenter nation : {nation_cd}");
        // The nation goes in first place, where the next overload puts forceLang.
        Tell("openCustomerCenter", nation_cd, "");
    }

    public void OpenCustomerCenter(string forceLang, string typeCd)
    {
        ZLUtils.Log($"ZL::OpenCustomerCenter force_lang : {forceLang} {typeCd}");
        Tell("openCustomerCenter", forceLang, typeCd);
    }

    public void OpenTermsAndPolicy()
    {
        ZLUtils.Log("ZL::OpenTermsAndPolicy");
        Tell("openTermsAndPolicy");
    }

    public void OpenTermsAndPolicy(string? nationCd)
    {
        ZLUtils.Log($"ZL::OpenTermsAndPolicy nation_cd : {nationCd}");
        // The empty anchor rules out the longest form, so a null or empty nation gives the same
        // call as the overload without parameters.
        ShowTerms(nationCd, "");
    }

    public void OpenTermsAndPolicy(string? nationCd, string? anchor)
    {
        ZLUtils.Log($"ZL::OpenTermsAndPolicy nation_cd : {nationCd} anchor : {anchor}");
        ShowTerms(nationCd, anchor);
    }

    public void OpenPrivacyPolicy(string nationCd)
    {
        ZLUtils.Log("ZL::OpenPrivacyAndPolicy");
        Tell("openPrivacyPolicy", nationCd);
    }

    public void OpenPersonalPolicy()
    {
        ZLUtils.Log("ZL::OpenPersonalPolicy");
        Tell("openPersonalPolicy");
    }

    /// <summary>This platform has no page of this kind: the operation only tells the log.</summary>
    public void OpenWebView(string url, ZLEventHandler handler) => ZLUtils.Log("ZL::openWebView");

    private static void ShowTerms(string? nationCd, string? anchor)
    {
        // The anchor is tested first because it needs second place, even if the nation before it
        // is null. ("KR", "a") sends both, (null, "a") sends null and "a", ("KR", "") sends "KR"
        // alone, and two empty values send no argument.
        if (!string.IsNullOrEmpty(anchor)) Tell("openTermsAndPolicy", nationCd, anchor);
        else if (!string.IsNullOrEmpty(nationCd)) Tell("openTermsAndPolicy", nationCd);
        else Tell("openTermsAndPolicy");
    }
}
