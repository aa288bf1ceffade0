using Game.Features.Decks;
using Game.Lobby;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvApiModels.Guild.Raid;
using QvMetaTable.Defines;

namespace Game.Features.GuildRaids;

/// <summary>The boss against whom the whole guild fights: how the raid stands, what it brings, and the way to the next attack.</summary>
public sealed partial class GuildRaidContent : ContentBase
{
    private GuildRaidPage? _view;
    private Popup? _popup;

    /// <summary>Known as soon as the page is open.</summary>
    public GuildRaidData Data { get; private set; } = null!;

    private static LobbyScene Lobby => SceneController.LobbyScene!;

    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.Guild.GetGuildRaidAsync(null) is not { } answer || IsGone) return;
        if (!SetData(answer))
        {
            ToastManager.ShowSystemMsgStringId("Guild_Raid_No_Entry");
            return;
        }

        await OpenPageAsync();

        // Nobody waits for it: after a battle the player sees it, and can close it, only when the way back has come to its end.
        _ = Lobby.OpenGuildContentsResultConfirmPopup();
    }

    public Task OpenPageAsync()
    {
        DataManager.GameMode.SetGameMode(GameMode.GuildRaid);
        DataManager.GameMode.SetCurrencyInfo(Data.Boss.RaidCost);
        return PageManager.OpenPageAsync(PageId.GuildRaid, page => (_view = (GuildRaidPage)page).OnInitialize(this));
    }

    public override void OnEndContent() => DataManager.GameMode.ResetCampaignMode();

    /// <returns>Whether there is a raid that can be shown. If not, what was known stays.</returns>
    public bool SetData(RaidResponse answer)
    {
        if (answer.Raid is not { State: RaidState.Open or RaidState.Close } || GuildRaidData.Of(answer.Raid) is not { } data) return false;
        Data = data;
        var guild = DataManager.Guild;
        guild.SetRaidResponse(answer);
        guild.SetCurrentRaid(data.Raid);
        (guild.CurrentRaidBossListId, guild.CurrentRaidMonsterId, guild.CurrentRaidMonsterLv) = (data.Boss.Id, data.Monster.Id, data.Raid.MonsterLevel);
        return true;
    }

    /// <summary>A time of the raid is over: looks how it goes on.</summary>
    public async Task OnReqRaid()
    {
        if (_view == null || !_view.IsOpened) return;
        if (!DataManager.Guild.IsInGuildState()) _view.Close();

        // The lobby holds the page while it leads elsewhere. The time is over all the same, and nobody looks a second time.
        else if (Lobby.IsEntering) await Refresh();
        else await _view.Hold(Refresh);
    }

    /// <summary>To the troop, unless somebody else fights the boss just now and the player would rather wait.</summary>
    public void OnReqDeckSetup()
    {
        if (_view != null && !_view.IsWaitEscape) DataManager.Guild.OnReqGuildRaidStateAsync(() => _ = _view.Hold(OpenTroop));
    }

    private async Task OpenTroop()
    {
        // Others may have beaten the boss whom the page still shows, and the next one has another colour.
        if (await NetworkHandler.Guild.GetGuildRaidAsync(null) is not { } raid || IsGone) return;
        SetData(raid);
        if (await NetworkHandler.Guild.RaidDecksAsync(null) is not { } decks || await NetworkHandler.Helper.GetAllHelperAsync() is not { } helpers || IsGone) return;
        DataManager.Guild.RaidUsedDecksResponse = decks;
        DataManager.Helper.SetAllHelperResponse(helpers);
        await OfScene<DeckSetupContent>().OnStartContentAsync();
    }

    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(LocalText.GetString("Guild_Raid_Desc_Title_Main"), Texts("Title"), Texts("Body")));

    public void OnBossInfo() => Open(PopupId.GuildRaidInfo);

    public void OnReward() => Open(PopupId.GuildRaidReward);

    public void OnContribution() => Open(PopupId.GuildRaidContribution);

    public void OnResult() => Open(PopupId.GuildRaidResult);

    /// <summary>A raid is over in which the player has fought. The rewards are the player's already; of a boss that is not known here only they are shown.</summary>
    public static void ShowResult(Raid? raid, List<RewardListItem.RewardListItemData> rewards)
    {
        if (GuildRaidData.Of(raid) is { } data)
            PopupManager.OpenPopup(PopupId.GuildRaidResultConfirm, popup => ((GuildRaidResultConfirmPopup)popup).UpdateView(data, rewards), false);
        else PopupManager.OpenRewardPopup(rewards, null, LocalText.GetString("Contents_Title_Guild_Raid"));
    }

    private static string[] Texts(string kind) => [.. Enumerable.Range(1, 3).Select(i => LocalText.GetString($"Guild_Raid_Desc_{kind}_0{i}"))];

    private void Open(PopupId id) => PopupManager.OpenPopup(id, popup => (_popup = popup).OnInitialize(this));

    private async Task Refresh()
    {
        if (await NetworkHandler.Guild.GetGuildRaidAsync(null) is { } answer && !IsGone && SetData(answer))
        {
            if (_popup != null && _popup.IsOpened) _popup.Close();
            await Lobby.OpenGuildContentsResultConfirmPopup();
        }

        if (!IsGone && _view != null && _view.IsOpened) _view.UpdateView();
    }
}
