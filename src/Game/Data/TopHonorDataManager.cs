using System.Globalization;
using Game.Services;
using QvApiModels.Hero;
using QvApiModels.League;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;
using TopHonorData = QvMetaTable.Tables.TopHonorData;

namespace Game.Data;

/// <summary>The league of the highest: where its season stands. League and tournament have files of their own.</summary>
public sealed partial class TopHonorDataManager : FeatureData
{
    private readonly Rivals _rivals = new();

    public TopHonorLobby? TopHonorLobby { get; private set; }

    /// <summary>What the choice of leagues shows.</summary>
    public SelectResponse? SelectResponse { get; private set; }

    public TopHonorData? LeagueData { get; private set; }

    public TopHonorData? TournamentData { get; private set; }

    public int MyIngamePower { get; set; }

    public int OpponentIngamePower { get; set; }

    public TournamentHistoryResponse? HistoryResponse { get; set; }

    public TournamentHistoryInfoResponse? HistoryInfoResponse { get; set; }

    /// <summary>Hears that a team for the defence was saved.</summary>
    public Action? OnChangeTopHonorTournamentDefense { get; set; }

    public static TimeSpan GetTopHonerBattleTimeOver() => TimeSpan.FromMinutes(Tables.ConstantRepository.GetInt(ConstantKeys.TopHonerBattleTimeOver));

    /// <summary>Until no new battle may begin. Below zero afterwards.</summary>
    public static TimeSpan GetTopHonorStateBattleEndTime(long endTime) => Util.GetTimeMs(endTime) - GetTopHonerBattleTimeOver();

    public static bool CheckUserEndTime(long endAt) => GetTopHonorStateBattleEndTime(endAt) <= TimeSpan.Zero;

    /// <summary>How many players are left at a level.</summary>
    public static int GetTournamentLevelNumber(TournamentLevel tournamentLevel) =>
        tournamentLevel is >= TournamentLevel.Tournament16 and <= TournamentLevel.TournamentWin ? 32 >> (int)tournamentLevel : 0;

    /// <param name="done">Hears whether the league is open to the player.</param>
    public void OnReqTopHonorProgress(Action<bool>? done)
    {
        if (!Managers.ContentUnlock.IsOpen(ContentsType.LeagueWar))
        {
            TopHonorLobby = null;
            done?.Invoke(false);
            return;
        }

        Network.TopHonor.GetTopHonorLobbyAsync(lobby =>
        {
            TopHonorLobby = lobby ?? TopHonorLobby;
            done?.Invoke(true);
        });
    }

    public void SetSelectResponse(SelectResponse? response)
    {
        SelectResponse = response;
        LeagueData = Tables.TopHonorRepository.Get(TopHonorType.TopHonorLeague);
        TournamentData = Tables.TopHonorRepository.Get(TopHonorType.TopHonorTournament);
        SetTopHonorLobby(response?.TopHonor);
        SetTopHonorLobby(response?.TopHonorHistoryHall);
        Managers.League.SetLobbyResponse(response?.League);
        RefreshBadge();
    }

    public void SetTopHonorLobby(SelectTopHonor? response)
    {
        if (response is null || TopHonorLobby is not { } lobby) return;
        (lobby.TopHonorState, lobby.EndAt, lobby.LeagueParticipate) = (response.TopHonorState, response.EndAt, response.Participate);
        (lobby.TournamentParticipate, lobby.TournamentCount, lobby.TournamentMaxCount) =
            (response.TournamentParticipate, response.TournamentCount, response.TournamentMaxCount);
    }

    public void SetTopHonorLobby(SelectTopHonorHistoryHall? response)
    {
        if (response is null || TopHonorLobby is not { } lobby) return;
        (lobby.SeasonNumber, lobby.WinnerNickname) = (response.SeasonNumber, response.WinnerNickname);
        (lobby.WinnerThumbnailMetaId, lobby.WinnerFrameMetaId) = (response.WinnerThumbnailMetaId, response.WinnerFrameMetaId);
    }

    public void SetSelectLeague(LeagueLobby? response)
    {
        if (SelectResponse is not { } select) return;
        select.League = response;
        Managers.League.SetLobbyResponse(response);
    }

    public void SetSelectTopHonor(SelectTopHonor? response)
    {
        if (SelectResponse is not { } select) return;
        select.TopHonor = response;
        SetTopHonorLobby(response);
    }

    public void SetSelectTopHonorHistoryHall(SelectTopHonorHistoryHall? response)
    {
        if (SelectResponse is not { } select) return;
        select.TopHonorHistoryHall = response;
        SetTopHonorLobby(response);
    }

    /// <summary>The land outside asks before the player has opened the choice of leagues: a prize that waits calls from there.</summary>
    public void SetSelectTopHonor(SelectTopHonorResponse response)
    {
        SelectResponse ??= new SelectResponse();
        SetSelectTopHonor(response.TopHonor);
        SetSelectTopHonorRewardAble(response.TopHonorRewardAble);
        SetSelectTopHonorHistoryHall(response.TopHonorHistoryHall);
    }

    /// <summary>Whether a reward of the season waits.</summary>
    public void SetSelectTopHonorRewardAble(bool topHonorRewardAble)
    {
        if (SelectResponse is not { } select || select.TopHonorRewardAble == topHonorRewardAble) return;
        select.TopHonorRewardAble = topHonorRewardAble;
        RefreshBadge();
    }

    /// <summary>Whether this stage of the season is fought.</summary>
    public bool IsTopHonorBattleState() => SelectResponse?.TopHonor?.TopHonorState is TopHonorState.League or (>= TopHonorState.Tournament16 and <= TopHonorState.TournamentFinal);

    public TimeSpan GetTopHonorStateEndTime(long endTime) => IsTopHonorBattleState() ? GetTopHonorStateBattleEndTime(endTime) : Util.GetTimeMs(endTime);

    public bool IsTournamentStateLobby() =>
        TopHonorLobby is { TournamentParticipate: true, TopHonorState: >= TopHonorState.Tournament16 and <= TopHonorState.TournamentFinal };

    /// <summary>Attacks that are left, of all.</summary>
    public string GetTournamentCountLobby() => IsTournamentStateLobby() && TopHonorLobby is { } lobby
        ? string.Create(CultureInfo.InvariantCulture, $"{Math.Max(0, lobby.TournamentMaxCount - lobby.TournamentCount)}/{lobby.TournamentMaxCount}")
        : "";

    /// <summary>Whether the tournament gives the player no attacks at all.</summary>
    public bool IsTournamentCountZero() => TopHonorLobby is { TournamentMaxCount: < 1 } lobby && lobby.TournamentMaxCount - lobby.TournamentCount < 1;

    public void SetFateBuffAsync(long userId, List<int> fateLvDataIds) => _rivals.SetFates(userId, fateLvDataIds);

    public Dictionary<GlobalBuffType, float>? GetFateBuffAsync(long userId) => _rivals.FateBuffsOf(userId);

    public int GetOpponentPower(long userId, List<HeroInventoryUnitWithCostume>? heroes) => _rivals.PowerOf(userId, heroes);

    public int GetOpponentPower(long userId, HeroInventoryUnit? hero) => _rivals.PowerOf(userId, hero);

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.TopHonor);
}
