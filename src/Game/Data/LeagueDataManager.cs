using System.Globalization;
using Game.Services;
using Game.Services.Texts;
using QvApiModels.ContentsUnlock;
using QvApiModels.League;
using QvCore.Logics;
using QvEngine.Storage;
using LeagueWarData = QvMetaTable.Tables.LeagueWarData;

namespace Game.Data;

/// <summary>The league of the season: where the player stands, and when it goes on. Teams and battles have files of their own.</summary>
public sealed partial class LeagueDataManager : FeatureData
{
    private LeagueLobby? _leagueLobby;

    /// <summary>The player's league.</summary>
    public LeagueWarData? LeagueWarData { get; private set; }

    public Season? Season { get; private set; }

    /// <summary>What the lobby sums up.</summary>
    public LobbyResponse? LobbyResponse { get; private set; }

    private static bool IsLocked => !Managers.ContentUnlock.IsOpen(ContentsType.LeagueWar);

    private string EnterKey => $"LeagueEnterKey_{Managers.User.UserId}_{LeagueDay.ToString(CultureInfo.InvariantCulture)}";

    /// <summary>The day on which this round of the season began.</summary>
    private DateTime LeagueDay => Util.ToUtcDateTimeMilliseconds(Season?.LeagueStartedAt ?? 0).Date;

    public static TimeSpan GetTime(long finishTimeMS) => Util.GetTimeMs(finishTimeMS);

    /// <param name="done">Hears whether the league is open to the player.</param>
    public void OnReqLeagueWarProgress(Action<bool>? done)
    {
        if (IsLocked)
        {
            LobbyResponse = null;
            done?.Invoke(false);
            return;
        }

        Network.League.GetLeagueLobbyAsync(lobby =>
        {
            LobbyResponse = lobby ?? LobbyResponse;
            done?.Invoke(true);
        });
    }

    public void OnReqLobbyAsync()
    {
        Season = null;
        if (IsLocked) return;
        Network.League.GetSeasonAsync(season =>
        {
            SetSeason(season);
            if (LobbyResponse != null) LobbyResponse.Season = season;
            RefreshBadge();
        });
    }

    public void SetSeason(Season? season)
    {
        Season = season;
        if (season != null) Device.AddLeagueWarOpenAlarm(season.RestEndedAt - Util.GetCurrentTimeStampMilliseconds());
    }

    public void SetLeagueLobby(LeagueLobby? leagueLobby)
    {
        _leagueLobby = leagueLobby;
        if (leagueLobby is null) return;
        if (leagueLobby.LeagueUser is { } user) LeagueWarData = Tables.LeagueWarRepository.GetIdByType(user.LeagueType);
        SetSeason(leagueLobby.Season);
        SetDeckResponse(leagueLobby.Decks);
        SetLobbyResponse(leagueLobby);
    }

    public void SetLobbyResponse(LeagueLobby? leagueLobby)
    {
        if (leagueLobby is null) return;
        var counts = LobbyResponse ??= new LobbyResponse();
        var user = leagueLobby.LeagueUser;
        counts.Season = leagueLobby.Season;
        (counts.LeagueType, counts.WinCount, counts.RemainChallengeCount) = (user?.LeagueType ?? LeagueType.BRONZE, user?.WinCount ?? 0, user?.RemainChallengeCount ?? 0);
        (counts.PromotionWinCount, counts.FreeChallengeAmount) = (leagueLobby.PromotionWinCount, leagueLobby.FreeChallengeAmount);
    }

    public LeagueLobby? GetLeagueLobby() => _leagueLobby;

    /// <summary>Challenges that are left, or why there are none.</summary>
    public string GetLeagueCount() => LobbyResponse switch
    {
        null => "",
        { Season.IsSeasonRestPeriod: true } => LocalText.GetString("League_Lobby_RestPeriod"),
        { LeagueType: not LeagueType.MASTER } counts when counts.WinCount >= counts.PromotionWinCount => LocalText.GetString("Arena_Complete"),
        var counts => string.Create(CultureInfo.InvariantCulture, $"{counts.RemainChallengeCount}/{counts.FreeChallengeAmount}"),
    };

    /// <summary>Whether the player has not been in the league since this round began.</summary>
    public bool IsSeasonEnter() => IsSeasonCheck() && !Preferences.HasKey(EnterKey);

    public void SetSeasonEnter()
    {
        if (!IsSeasonEnter()) return;
        Preferences.SetInt(EnterKey, 1);
        RefreshBadge();
    }

    /// <summary>Asks for the next round once the one that the player knows, or the rest, is over. None is known when the league has opened since the start.</summary>
    public void UpdateSeasonData()
    {
        if (!IsSeasonEnter() && GetTime(Season?.NextLeagueStartedAt ?? 0) == TimeSpan.Zero) Network.InBackground(OnReqLobbyAsync);
    }

    /// <summary>Whether a season runs and does not rest.</summary>
    public bool IsSeasonCheck() => Season is { IsSeasonRestPeriod: false };

    public TimeSpan GetRestTimeOfStartRest() => Until(_leagueLobby?.Season?.RestStartedAt);

    public TimeSpan GetRestTimeOfEndRest() => Until(_leagueLobby?.Season?.RestEndedAt);

    public TimeSpan GetRestTimeOfNextLeague() => Until(_leagueLobby?.Season?.NextLeagueStartedAt);

    public TimeSpan GetEndTimeOfCurrLeague() => Until(_leagueLobby?.Season?.SeasonEndedAt);

    private static TimeSpan Until(long? time) => GetTime(time ?? 0);

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.LeagueWar);
}
