using System.Globalization;
using Game.Services.Texts;
using QvApiModels.League;
using QvApiModels.League.TopHonor;

namespace Game.Features.Leagues;

/// <content>What the panels say.</content>
public sealed partial class LeagueSelectContent
{
    /// <summary>Unless a battle was left: that one is counted as lost first, and the league is asked for again.</summary>
    public void SetLeagueLobbyData(LeagueLobby? lobby)
    {
        if (lobby is not { Season: { } season, LeagueUser: { } user }) return;
        if (DataManager.League.FailedPrevChallengeHistory(lobby, () => _ = OnReqSelectLeagueLobby())) return;
        var (end, title) = season switch
        {
            { IsSeasonRestPeriod: true } => (season.RestEndedAt, "League_Lobby_Remaining_Time_LeagueStart"),
            _ when user.LeagueType == LeagueType.MASTER || season.IsLastLeagueInSeason => (season.SeasonEndedAt, "League_Lobby_Remaining_Time_2"),
            _ => (season.NextLeagueStartedAt, "League_Lobby_Remaining_Time_1"),
        };
        LeagueData = new League
        {
            Count = user.RemainChallengeCount,
            MaxCount = lobby.FreeChallengeAmount,
            StrTimeTitle = LocalText.GetString(title),
            EndAt = end,
            LeagueType = user.LeagueType,
            HasPromote = user.HasPromotioned,
            IsChampion = user.IsChampion,
            IsRest = season.IsSeasonRestPeriod,
            WinCount = user.WinCount,
        };
    }

    public void SetTopHonorData(SelectTopHonor? honour)
    {
        if (honour == null) return;
        TopHonorData = honour.TopHonorState switch
        {
            TopHonorState.Prepare => new TopHonor
            {
                StrTitle = LocalText.GetString(honour.Participate ? "Top_Honor_Completed_Application" : "Top_Honor_Waiting_Application"),
                StrText = PowerText(honour),
                StrTimeTitle = EndOf("Top_Honor_Application"),
                IsParticipate = honour.Participate,
            },
            TopHonorState.League => OfLeague(honour),
            TopHonorState.ShortFall => new TopHonor
            {
                StrTitle = LocalText.GetString("Top_Honor_No_Start"),
                StrTimeTitle = LocalText.GetString("Top_Honor_No_Start_Next_Season"),
            },
            TopHonorState.Betting when honour.TournamentParticipate => new TopHonor
            {
                StrTitle = LocalText.GetString("Top_Honor_Advance_Tournament"),
                StrText = GetDefDeckPowerString(honour.TournamentDefTeamDeckBattlePowers),
                StrTimeTitle = EndOf("Top_Honor_Set_Defense"),
                IsParticipate = true,
            },
            TopHonorState.Betting => new TopHonor
            {
                StrTitle = LocalText.GetString("Top_Honor_Tournament_List"),
                StrText = honour.TournamentVote ? CheerText(honour) : LocalText.GetString("Top_Honor_Do_Cheer"),
                StrTimeTitle = EndOf("Top_Honor_Check_Tournament_List"),
            },
            >= TopHonorState.Tournament16 and <= TopHonorState.TournamentFinal => OfTournament(honour),
            _ => new TopHonor(),
        };
        (TopHonorData.TopHonorState, TopHonorData.EndAt) = (honour.TopHonorState, honour.EndAt);
    }

    /// <summary>The troops that defend, by their places. The fourth begins a new line.</summary>
    public static string GetDefDeckPowerString(List<KeyValuePair<int, long>>? powers)
    {
        string text = "";
        int count = 0;
        foreach (var (slot, power) in (powers ?? []).OrderBy(static deck => deck.Key))
        {
            text += (count++ switch { 0 => "", 3 => "\n", _ => " / " })
                + string.Create(CultureInfo.InvariantCulture, $"{LocalText.GetStringFormat("Top_Honor_Defense_Count", slot)} {power:n0}");
        }

        return text;
    }

    /// <summary>What a round is called by how many play in it.</summary>
    public static string RoundName(int players) => LocalText.GetString(string.Create(CultureInfo.InvariantCulture, $"Top_Honor_Tournament_{players}"));

    private static TopHonor OfLeague(SelectTopHonor honour)
    {
        var panel = new TopHonor
        {
            StrTitle = LocalText.GetString("Top_Honor_League_Progress"),
            StrText = honour.Participate ? PowerText(honour) : LocalText.GetString("Top_Honor_No_Apply"),
            StrTimeTitle = EndOf("Top_Honor_League"),
        };
        if (!honour.Participate) return panel;
        panel.ApCurrencyId = DataManager.TopHonor.LeagueData?.CostId ?? 0;
        (panel.IsParticipate, panel.IsBattle, panel.Point) = (true, true, honour.LeaguePoint);
        return panel;
    }

    private static TopHonor OfTournament(SelectTopHonor honour)
    {
        string round = RoundName(32 >> (honour.TopHonorState - TopHonorState.Tournament16 + 1));
        bool isFirstRound = honour.TopHonorState == TopHonorState.Tournament16;
        var panel = new TopHonor
        {
            StrTitle = LocalText.GetStringFormat("Top_Honor_Tournament_Progress", round),
            StrTimeTitle = LocalText.GetStringFormat("Top_Honor_End_Time", round),
            IsParticipate = honour.TournamentParticipate,
        };
        if (!honour.TournamentParticipate)
        {
            if (honour.TournamentVote)
                panel.StrText = isFirstRound || honour.TournamentVoteWin
                    ? CheerText(honour)
                    : LocalText.GetStringFormat("Top_Honor_Cheer_User_Defeat", honour.TournamentVoteNickname, RoundOf(honour.TournamentVoteUserLevel));
        }
        else if (isFirstRound || honour.TournamentWin)
        {
            panel.StrText = GetDefDeckPowerString(honour.TournamentDefTeamDeckBattlePowers);
            (panel.IsBattle, panel.Point) = (true, honour.TournamentPoint);
            (panel.Count, panel.MaxCount) = (Math.Max(0, honour.TournamentMaxCount - honour.TournamentCount), honour.TournamentMaxCount);
        }
        else
        {
            panel.StrText = LocalText.GetStringFormat("Top_Honor_Tournament_Defeat", RoundOf(honour.TournamentLevel));
        }

        return panel;
    }

    private static string RoundOf(TournamentLevel level) => RoundName(Data.TopHonorDataManager.GetTournamentLevelNumber(level));

    private static string EndOf(string key) => LocalText.GetStringFormat("Top_Honor_End_Time", LocalText.GetString(key));

    private static string CheerText(SelectTopHonor honour) => LocalText.GetStringFormat("Top_Honor_Cheer_User", honour.TournamentVoteNickname);

    private static string PowerText(SelectTopHonor honour) =>
        string.Create(CultureInfo.InvariantCulture, $"{LocalText.GetString("Top_Honor_Defense_Battle_Power")} {honour.LeagueDefDeckBattlePower:n0}");

    /// <summary>What both panels have: a counter, and until when it stands.</summary>
    public abstract class Base
    {
        public int Count { get; set; }

        public int MaxCount { get; set; }

        public string StrTimeTitle { get; set; } = "";

        /// <summary>Unix milliseconds.</summary>
        public long EndAt { get; set; }

        public string CountText => string.Create(CultureInfo.InvariantCulture, $"{Count}/{MaxCount}");
    }

    public sealed class League : Base
    {
        public LeagueType LeagueType { get; set; }

        /// <summary>The wins that lead up are in.</summary>
        public bool HasPromote { get; set; }

        public bool IsChampion { get; set; }

        public bool IsRest { get; set; }

        public int WinCount { get; set; }
    }

    public sealed class TopHonor : Base
    {
        public TopHonorState TopHonorState { get; set; }

        public bool IsParticipate { get; set; }

        /// <summary>The player can fight now.</summary>
        public bool IsBattle { get; set; }

        public long Point { get; set; }

        public string StrTitle { get; set; } = "";

        public string StrText { get; set; } = "";

        /// <summary>What an attack costs, and is counted instead; 0 outside the league.</summary>
        public int ApCurrencyId { get; set; }
    }
}
