using Game.Lobby.Outside;
using Game.Lobby.Town;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Lobby;

/// <summary>The large pictures behind the lobby's pages, and which of its five places the player is in.</summary>
public sealed class LobbySceneView : SceneViewBase
{
    private const float SecondsBetweenChecks = 900;

    [Bind] private TerritoryBg _territoryBg;
    [Bind] private OutsideBg _outsideBg;

    private Page? _curBottomContentPage;
    private DelayedCall? _guildCheck;

    public TerritoryBg TerritoryBg => _territoryBg;

    public OutsideBg OutsideBg => _outsideBg;

    public LobbyBottomContentType CurBottomContentType { get; private set; } = LobbyBottomContentType.None;

    public void SetActiveBackground(PageId pageId, bool value)
    {
        var background = BackgroundOf(pageId);
        if (background != null) background.SetActive(value);
    }

    public void OnInitializeBg(PageId pageId, IContent content)
    {
        var background = BackgroundOf(pageId);
        if (background != null) background.OnInitialize(content);
    }

    /// <summary>Takes note of the place whose page has just been opened, and closes that of the place before, with all that lay over it.</summary>
    public void OpenLobbyBottomContent(LobbyBottomContentType type)
    {
        var (before, page) = (_curBottomContentPage, GameService.Instance.PageManager.CurrentPage);
        if (type != CurBottomContentType && page != before)
        {
            (CurBottomContentType, _curBottomContentPage) = (type, page);
            if (before != null) SetActiveBackground(before.GetId(), false);
        }

        // Else the place's page could not be opened.
        if (page == _curBottomContentPage) GameService.Instance.PageManager.CloseOthers();
    }

    /// <summary>Tells the guild that the player is there, now and every quarter of an hour.</summary>
    public void StartGuildMemberLoginCheck()
    {
        StopGuildMemberLoginCheck();
        if (DataManager.Guild.CheckGuildUserAsync()) _guildCheck = CallLater(SecondsBetweenChecks, StartGuildMemberLoginCheck);
    }

    public void StopGuildMemberLoginCheck()
    {
        _guildCheck?.Cancel();
        _guildCheck = null;
    }

    private ContentBgBase? BackgroundOf(PageId pageId) => pageId switch
    {
        PageId.Territory => _territoryBg,
        PageId.Outside => _outsideBg,
        _ => null,
    };
}
