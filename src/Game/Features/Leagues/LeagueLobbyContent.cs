using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.League;
using QvEngine;
using QvMetaTable.Defines;
using LeagueType = QvApiModels.League.LeagueType;

namespace Game.Features.Leagues;

/// <summary>The league: where the player stands, who comes next, and off to the battle.</summary>
public sealed class LeagueLobbyContent : ArenaContent
{
    private const int GuideSections = 4;

    private LeagueLobbyPage? _page;

    /// <summary>The last answer. Null before the first one.</summary>
    public LeagueLobby? LeagueLobby { get; private set; }

    /// <summary>The next opponent's match; 0 for none.</summary>
    public long CurrMatchingId { get; private set; }

    public bool IsPeriod => LeagueLobby?.Season is { IsSeasonRestPeriod: true };

    /// <summary>In the highest league the battles go on, and pay, after the crown.</summary>
    public bool IsReadyForBattle => !IsPeriod && LeagueLobby is { LeagueUser: { RemainChallengeCount: >= 1 } user } lobby
        && (user.LeagueType == LeagueType.MASTER || user.WinCount < lobby.PromotionWinCount);

    public override void OnStartContent()
    {
        DataManager.GameMode.SetGameMode(GameMode.LeagueWar);
        PageManager.OpenPage(PageId.LeagueLobby, page =>
        {
            _page = (LeagueLobbyPage)page;
            _page.OnInitialize(this);
            _page.UpdateView();
        });
    }

    public override void OnEndContent()
    {
        _page = null;
        DataManager.GameMode.ResetCampaignMode();
    }

    /// <summary>Asks where the player stands, and shows it.</summary>
    public async Task OnReqLeagueLobbyAsync()
    {
        var lobby = await GetLobby();
        if (IsGone) return;
        if (lobby == null) ClosePage();
        else await OnResLobby(lobby);
    }

    public async Task OnResLobby(LeagueLobby lobby)
    {
        DataManager.League.SetLeagueLobby(lobby);
        LeagueLobby = lobby;
        if (!IsPeriod && lobby is { LeagueUser.LeagueType: LeagueType.MASTER, Opponents: not { Count: > 0 } }) Log.Warning("적 정보를 정상적으로 받아오지 않음!!");
        CurrMatchingId = lobby.Opponents?.Find(static opponent => opponent.MatchResult == MatchResult.NONE)?.Id ?? 0;
        if (_page == null || !_page.IsOpened) OnStartContent();
        else _page.UpdateView();
        await DataManager.League.SeasonRewardResult(lobby);
    }

    /// <summary>A time has come: the next league, the season's end, or the end of the rest. Whoever has left meanwhile is not called back.</summary>
    public void ReJoin() => _ = Go(async () =>
    {
        var lobby = await GetLobby();
        if (IsGone) return;
        if (lobby == null) ClosePage();
        else if (_page != null && _page.IsOpened) await OnResLobby(lobby);
        else await DataManager.League.SeasonRewardResult(lobby);
    });

    public Task OnStartBattle()
    {
        DataManager.League.LastDeckIndex = DataManager.League.CurrentDeckIndex;
        return OpenDeckSetup();
    }

    public static void LeagueGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("LeagueWar_Desc_Title_Main"),
        [.. Enumerable.Range(1, GuideSections).Select(static i => LocalText.GetString($"LeagueWar_Desc_Title_0{i}"))],
        [.. Enumerable.Range(1, GuideSections).Select(static i => LocalText.GetString($"LeagueWar_Desc_Body_0{i}"))]));

    /// <summary>All rules, for who has the time to read them.</summary>
    public void OpenRules() => PopupManager.OpenPopup(PopupId.LeagueLobbyGuide, popup => popup.OnInitialize(this));

    /// <summary>What the leagues pay on an occasion.</summary>
    public void LeagueRewardInfo(Reward.RewardType rewardType) => NetworkHandler.League.GetRewardByTypeAsync(rewardType, answer =>
        PopupManager.OpenPopup(PopupId.LeagueRewardInfo, popup =>
        {
            popup.OnInitialize(this);
            ((LeagueRewardInfoPopup)popup).SetData(rewardType, answer.LeagueTypeToRewards);
        }));

    /// <summary>When the player left a battle, it is counted as lost first.</summary>
    private static async Task<LeagueLobby?> GetLobby()
    {
        var league = DataManager.League;
        var lobby = await NetworkHandler.League.GetLobbyAsync();
        if (lobby == null) return null;
        league.SetLeagueLobby(lobby);
        if (await league.FailedPrevChallengeHistoryAsync(lobby))
        {
            var reward = lobby.SeasonRewards;
            lobby = await NetworkHandler.League.GetLobbyAsync();
            if (lobby != null) lobby.SeasonRewards ??= reward;
        }

        await league.OnReqFateBuffAsync(lobby?.Opponents);
        return lobby;
    }

    private void ClosePage()
    {
        if (_page != null && _page.IsOpened) _page.Close();
    }
}
