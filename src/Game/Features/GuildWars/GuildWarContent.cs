using Game.Data;
using Game.Features.Decks;
using Game.Features.Guilds;
using Game.Lobby;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Guild.War;
using QvMetaTable.Defines;

namespace Game.Features.GuildWars;

/// <summary>The war between the player's guild and another: how it stands, and the ways to all that can be done about it.</summary>
public sealed partial class GuildWarContent : ContentBase
{
    private GuildWarPage? _view;

    private static LobbyScene Lobby => SceneController.LobbyScene!;

    private static GuildDataManager Guild => DataManager.Guild;

    /// <summary>A result that the player does not know yet is told on arrival.</summary>
    public override async Task OnStartContentAsync()
    {
        if (!await OnReqWar()) return;
        await OpenPageAsync();
        await OnReqResult();
    }

    /// <summary>Straight to the battlefield, as after a battle. Whoever comes when all is over hears what the war has brought.</summary>
    public async Task OnStartBattleFieldAsync()
    {
        if (!await OnReqWar()) return;
        await OpenPageAsync();
        if (Guild.GetWarState() is WarState.DuringWar or WarState.EndWar)
        {
            await GoToBattleField();
            return;
        }

        Guild.ClearWarBattleResult();

        // The player can close it only when the way back has come to its end.
        _ = Lobby.OpenGuildContentsResultConfirmPopup();
    }

    public Task OpenPageAsync() => PageManager.OpenPageAsync(PageId.GuildWar, page => (_view = (GuildWarPage)page).OnInitialize(this));

    public override void OnEndContent() => DataManager.GameMode.ResetCampaignMode();

    /// <summary>A time of the war is over, or the player comes from the battlefield: looks how it goes on.</summary>
    public async Task RefreshReqWar()
    {
        if (_view == null || !_view.IsOpened) return;
        if (!Guild.IsInGuildState())
        {
            _view.Close();
            return;
        }

        await Lobby.Enter(async () =>
        {
            PopupManager.CloseAll();
            if (await OnReqWar()) await OnReqResult();
        });

        // Also without an answer: the page asks again after a while.
        if (!IsGone && _view.IsOpened) _view.UpdateView();
    }

    public void OnBattleFieldEntry() => Enter(GoToBattleField);

    public void OnReqDefenseTeam() => Enter(async () =>
    {
        if (await NetworkHandler.Guild.WarDefenderDecksAsync() is not { } decks || IsGone) return;
        Guild.SetWarDefenderDecksResponse(decks);
        Guild.SetWarDeckSetupMode(GuildDataManager.WarDeckSetupMode.EditMode);
        await OfScene<DeckSetupContent>().OnStartContentAsync();
    });

    public void OnReqGuildInfo(GuildDataManager.WarPosition position)
    {
        long guildId = Guild.GetWarGuildId(position);
        if (guildId < 1) return;
        Enter(() => NetworkHandler.Guild.GetGuildAsync(guildId, answer =>
        {
            var info = OfScene<GuildInfoContent>();
            info.SetData(answer, GuildInfoContentBase.PopupOpenType.Info);
            info.OnStartContent();
        }));
    }

    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(LocalText.GetString("Guild_War_Desc_Title_Main"), Texts("Title"), Texts("Body")));

    private static string[] Texts(string kind) => [.. Enumerable.Range(1, 4).Select(i => LocalText.GetString($"Guild_War_Desc_{kind}_0{i}"))];

    private static void Enter(Func<Task> way) => _ = Lobby.Enter(way);

    private static Task GoToBattleField() => OfScene<GuildWarBattleFieldContent>().OnStartContentAsync();

    /// <returns>Whether it is known how the war stands. The server may still be counting, and then the page makes no sense.</returns>
    private async Task<bool> OnReqWar()
    {
        const float LongToast = 3;
        if (await NetworkHandler.Guild.GetWarAsync(null) is not { } answer || IsGone) return false;
        if (answer.InProcess)
        {
            ToastManager.ShowSystemMsgStringId("Common_Request_Delay", LongToast);
            if (_view != null && _view.IsOpened) _view.Close();
            return false;
        }

        Guild.SetWarResponse(answer);
        DataManager.GameMode.SetGameMode(GameMode.GuildWar);
        return true;
    }
}
