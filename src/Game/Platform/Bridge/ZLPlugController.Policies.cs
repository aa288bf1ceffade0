/*
 * Passes server requests and the player's consents to the platform, and reads consents back.
 * Setters go out through Tell without a handler, questions return a bool at once through Ask, and
 * Request and CheckPublisherPolicy register a handler under an id for a later answer. Several
 * overloads share one platform name, so the number, order and type of the arguments carry the
 * meaning.
 */
namespace Game.Platform.Bridge;

/// <content>Requests to the platform's server, and what the player agreed to.</content>
public sealed partial class ZLPlugController
{
    public void Request(string path, string jsonParam, string method, bool requireAccessToken, string extraInfo, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::Request - path:{path}, jsonParam: {jsonParam}, method:{method}, requireAccessToken:{requireAccessToken}, extraInfo: {extraInfo}");
        // The id goes last here, whereas CheckPublisherPolicy sends it first; the order is part of
        // the call.
        Tell("request", path, jsonParam, method, requireAccessToken, extraInfo, RegisterCallback(handler));
    }

    public void SetAdvertisePolicy(bool adTermsAgree, bool adNightAgree)
    {
        ZLUtils.Log($"ZL::SetAdvertisePolicy - adTermsAgree:{adTermsAgree}, adNightAgree:{adNightAgree}");
        Tell("setAdvertisePolicy", adTermsAgree, adNightAgree);
    }

    public void SetAdvertisePolicy(bool adTermsAgree, bool adNightAgree, string nationCd)
    {
        ZLUtils.Log($"ZL::SetAdvertisePolicy - adTermsAgree:{adTermsAgree}, adNightAgree:{adNightAgree}, nationCd:{nationCd}");
        // The same platform name serves three forms. A text in third place is the nation, and a
        // bool there, as in the next overload, is isShow.
        Tell("setAdvertisePolicy", adTermsAgree, adNightAgree, nationCd);
    }

    public void SetAdvertisePolicy(bool adTermsAgree, bool adNightAgree, bool isShow)
    {
        ZLUtils.Log($"ZL::SetAdvertisePolicy - adTermsAgree:{adTermsAgree}, adNightAgree:{adNightAgree}\nisShow:{isShow}");
        Tell("setAdvertisePolicy", adTermsAgree, adNightAgree, isShow);
    }

    public void SetAdvertisePolicyLocal(bool adTermsAgree, bool adNightAgree)
    {
        ZLUtils.Log($"ZL::SetAdvertisePolicyLocal - adTermsAgree:{adTermsAgree}, adNightAgree:{adNightAgree}");
        // This is a platform operation of its own, not another form of setAdvertisePolicy.
        Tell("setAdvertisePolicyLocal", adTermsAgree, adNightAgree);
    }

    public bool IsPrivacyPolicy()
    {
        ZLUtils.Log("ZL::isPrivacyPolicy");
        // Ask casts the answer, so a null or a value that is not a bool throws here instead of
        // counting as false.
        return Ask<bool>("isPrivacyPolicy");
    }

    public bool IsMobileService()
    {
        ZLUtils.Log("ZL::isMobileService");
        return Ask<bool>("isMobileService");
    }

    public bool IsAdvertiseTerm()
    {
        ZLUtils.Log("ZL::IsAdvertiseTerm");
        return Ask<bool>("isAdvertiseTerm");
    }

    public bool IsAdvertiseNightTerm()
    {
        ZLUtils.Log("ZL::IsAdvertiseNightTerm");
        return Ask<bool>("isAdvertiseNightTerm");
    }

    public void CheckPublisherPolicy(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::CheckPublisherPolicy");
        OnCheckPublisherPolicy = handler;
        Tell("checkPublisherPolicy", RegisterCallback(handler));
    }

    public void CheckPublisherPolicy(string? nation_cd, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::CheckPublisherPolicy nation : {nation_cd}");
        OnCheckPublisherPolicy = handler;
        // Registered once, before the branch, so that either form of the call carries the same id.
        string id = RegisterCallback(handler);
        // A null nation is left out altogether, which makes the call equal to the overload without
        // one. An empty text is still sent.
        if (nation_cd is null) Tell("checkPublisherPolicy", id);
        else Tell("checkPublisherPolicy", id, nation_cd);
    }

    public void SetPublisherPolicy(bool agree)
    {
        ZLUtils.Log("ZL::SetPublisherPolicy");
        Tell("setPublisherPolicy", agree);
    }
}
