using System.Globalization;
using System.Runtime.CompilerServices;
using Game.Platform.Sponsors;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;

namespace Game.Features.Sponsors;

/// <summary>Whom the player supports among those who make films about the game. There is something to see only where the service is switched on.</summary>
public sealed class CPSContent : ContentBase
{
    private const int Everybody = -1;

    private CPSPopup? _view;
    private ListCreatorData[] _creators = [];
    private string _sought = "";

    /// <summary>Null for nobody.</summary>
    public CreatorInfo? MyCreatorInfo { get; private set; }

    /// <summary>Those who can be supported, as far as they are what the player looks for.</summary>
    public IReadOnlyList<CPSCreatorListItem.ItemData> ViewData { get; private set; } = [];

    /// <summary>The service. Tests put their own in its place.</summary>
    internal WithCPS WithCPS { get; set; } = GameService.Instance.PlatformService.WithCPS;

    private static string PlayerId => DataManager.User.UserId.ToString(CultureInfo.InvariantCulture);

    public override async Task OnStartContentAsync()
    {
        if (!WithCPS.IsCPSAvailable) return;
        await Show(WithCPS.SupportingCreatorInfo);
        await SetListData();
    }

    /// <summary>Opens the popup with what is known already.</summary>
    internal Task Show(CreatorInfo? creator)
    {
        MyCreatorInfo = creator;
        return PopupManager.OpenPopupAsync(PopupId.Cps, popup =>
        {
            _view = (CPSPopup)popup;
            _view.OnInitialize(this);
        });
    }

    /// <summary>Shows those whose name or code has this in it; all of them for "".</summary>
    public void OnSearchTextChanged(string text)
    {
        _sought = text;
        string? own = MyCreatorInfo?.PayCode;
        ViewData = [.. _creators.Select(creator => new CPSCreatorListItem.ItemData(creator, own != null && creator.PayCode == own)).Where(creator => creator.Contains(text))];
        if (_view != null && _view.IsOpened) _view.UpdateList();
    }

    internal void SetCreators(ListCreatorData[] creators)
    {
        _creators = creators;
        OnSearchTextChanged(_sought);
    }

    /// <summary>Asks before it counts.</summary>
    public void OpenAskSupportPopup(string payCode)
    {
        if (payCode.Length > 0) Ask(LocalText.GetString("Cps_Sponsoring_Popup_Notice"), payCode, () => _ = OnSupport(payCode));
    }

    public void OpenAskCancelPopup()
    {
        if (MyCreatorInfo is { } creator)
            Ask(LocalText.GetStringFormat("Cps_Cancel_Sponsor_Popup_Notice", creator.ChannelName), creator.PayCode ?? "", () => _ = OnSupportCancel());
    }

    /// <summary>Asks who can be supported. Without an answer the player still can with a code.</summary>
    private async Task SetListData()
    {
        try
        {
            var creators = await WithCPS.ListCreator(Everybody);
            if (!IsGone) SetCreators(creators);
        }
        catch (CPSNetworkException fault)
        {
            GameService.Instance.PlatformService.ReportSponsorFault(fault, nameof(SetListData));
        }
    }

    private static void Ask(string question, string payCode, Action confirmed) =>
        PopupManager.OpenPopup(PopupId.CpsSupportConfirm, popup => ((CPSSupportConfirmPopup)popup).SetData(question, payCode, confirmed));

    private Task OnSupport(string payCode) => Change(
        () => WithCPS.CreateSponsor(PlayerId, DataManager.User.User?.Nickname ?? "", payCode), "Cps_Sponsoring_Popup_Toast", () => _ = OnSupport(payCode));

    private Task OnSupportCancel() => Change(() => WithCPS.CancelSponsor(PlayerId), "Cps_Cancel_Sponsor_Popup_Toast", () => _ = OnSupportCancel());

    private async Task Change(Func<Task> request, string doneText, Action retry, [CallerMemberName] string name = "")
    {
        var wait = NetworkHandler.BeginWait();
        try
        {
            await request();
        }
        catch (CPSApiException refusal)
        {
            GameService.Instance.PlatformService.ReportSponsorFault(refusal, name);
            string code = refusal.ResultCode.ToString(CultureInfo.InvariantCulture);
            PopupManager.OpenMessagePopup($"{LocalText.GetString($"WithSia_ErrorCode_{code}")}({code})");
            return;
        }
        catch (CPSNetworkException fault)
        {
            GameService.Instance.PlatformService.ReportSponsorFault(fault, name);
            PopupManager.OpenRetryPopup(Describe(fault, name), retry, null);
            return;
        }
        finally
        {
            wait.Dispose();
        }

        if (IsGone) return;
        MyCreatorInfo = WithCPS.SupportingCreatorInfo;
        if (_view != null && _view.IsOpened) _view.UpdateView();
        OnSearchTextChanged(_sought);
        ToastManager.ShowSystemMsgStringId(doneText);
    }

    private static string Describe(CPSNetworkException fault, string name)
    {
        string? hint = fault.ResponseCode is 500 or 503 ? " \n Server Not Responding" : (NetworkErrorType)fault.Type switch
        {
            NetworkErrorType.CPS_SERVER_DOWN => " \n Server Not Responding",
            NetworkErrorType.HTTP_RESPONSE_EMPTY => " \nEmpty Response",
            NetworkErrorType.WEB_REQUEST_NETWORK_ERROR or NetworkErrorType.WEB_REQUEST_HTTP_ERROR or NetworkErrorType.WEB_REQUEST_FAIL => "",
            _ => null,
        };
        return hint == null
            ? $"CPS Exception: {name}\n\n errorMessage:\n{fault.Message}"
            : string.Create(CultureInfo.InvariantCulture, $"CPS Exception\n{LocalText.GetSystemString("SYS_MSG_NETWORK_UNSTABLE")}\n({fault.ResponseCode} - {fault.Message}{hint})");
    }
}
