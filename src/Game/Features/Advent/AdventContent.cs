using Game.Features.Decks;
using Game.Features.Advent.Fields;
using Game.Features.Advent.Rankings;
using Game.Features.Advent.Shops;
using Game.Lobby;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Features.Advent;

/// <summary>
/// The parade: scouting before it, the plans, the floats and the big top while it is in town, and the ranking at its end. One page shows all of
/// it, and which part is decided here, by what the server says of the parade.
/// </summary>
public sealed partial class AdventContent : ContentBase
{
    private AdventPage? _view;

    /// <summary>Something is on its way that a second tap must not begin anew.</summary>
    private bool _isHeld;

    /// <summary>What the page shows.</summary>
    public enum PageType
    {
        Select,
        Prepare,
        Lobby,
        Operation,
        Field,
        Reward,
        Rest,
        Wait,
    }

    /// <summary>The street after a parade. It is red when nobody beat the leader.</summary>
    public enum RestBgType
    {
        Blue,
        Red,
    }

    /// <summary>How the page changes. The names are those of its clips.</summary>
    public enum AnimationType
    {
        None,
        UIOut,
        UIIn,
        UIFade,
        UIEnd,
        UIFadeIn,
        UIFadeOut,
    }

    public PageType CurPageType { get; private set; }

    public RestBgType CurRestBgType { get; private set; }

    private static AdventSelectOperationContent Plan => OfScene<AdventSelectOperationContent>();

    private static AdventFieldInfoContent FieldInfo => OfScene<AdventFieldInfoContent>();

    private static AdventFieldBossInfoContent FieldBossInfo => OfScene<AdventFieldBossInfoContent>();

    private static AdventRankingContent Ranking => OfScene<AdventRankingContent>();

    private static AdventUserDeckInfoContent UserDeckInfo => OfScene<AdventUserDeckInfoContent>();

    private static AdventShopContent Shop => OfScene<AdventShopContent>();

    private static DeckSetupContent DeckSetup => OfScene<DeckSetupContent>();

    /// <summary>Opens the page with what is known.</summary>
    public override async Task OnStartContentAsync()
    {
        DataManager.GameMode.SetGameMode(GameMode.Advent);
        DataManager.GameMode.SetCurrencyInfo();
        await PageManager.OpenPageAsync(PageId.Advent, page =>
        {
            _view = (AdventPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>The player leaves the parade.</summary>
    public override void OnEndContent()
    {
        DataManager.GameMode.ResetCampaignMode();

        // What is under way no longer finds the page, which is opened again later.
        SetWaitEscape(false);
        _view = null;
        ResetData();
    }

    public void SetCurPageType(PageType type) => CurPageType = type;

    /// <summary>Keeps the back key from leaving while something is under way.</summary>
    public void SetWaitEscape(bool isValue)
    {
        if (_view != null) _view.IsWaitEscape = isValue;
    }

    public void UpdateView()
    {
        if (_view != null) _view.UpdateView();
    }

    public void OnBack()
    {
        if (_view != null) _view.OnBack();
    }

    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Advent_Desc_Title_Main"),
        [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Advent_Desc_Title_0{i}"))],
        [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Advent_Desc_Body_0{i}"))]));

    public void OnShop() => _ = Hold(Shop.OnReqAdventShop);

    public void OnRankPopup() => _ = Hold(() => Ranking.OnReqGetRankAsync(OnGuide));

    public void OnUserDeckInfoPopup(long userId) =>
        _ = Hold(() => UserDeckInfo.OnReqGetDetailAsync(userId, DataManager.Advent.CurrentAdventLobby?.TotalUser ?? 0));

    public static void OnShortCut(string? shortCut) => LobbyScene.GoTo(shortCut);

    public static void OnMoveLegendGacha() => OnShortCut(LobbyScene.Inv_MoveLegendGacha);

    /// <summary>Plays one of the page's changes. Without a page the action runs at once: whoever waits for it must not wait for ever.</summary>
    /// <param name="action">Runs when the page is covered.</param>
    /// <param name="fadeText">What stands on the cover.</param>
    public void StartAnimationUI(AnimationType type, Action? action = null, string fadeText = "")
    {
        if (_view != null) _view.StartAnimationUI(type, action, fadeText);
        else action?.Invoke();
    }

    /// <summary>Does one thing at a time, and lets the back key go in every outcome.</summary>
    private async Task Hold(Func<Task> way)
    {
        if (_isHeld) return;
        _isHeld = true;
        SetWaitEscape(true);
        try
        {
            await way();
        }
        catch (Exception fault)
        {
            Log.Error("The parade", fault);
        }
        finally
        {
            _isHeld = false;
            SetWaitEscape(false);
        }
    }
}
