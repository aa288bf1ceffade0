namespace QvApiModels.League.TopHonor;

/// <summary>The running phase as it stands for the player.</summary>
public sealed class SelectTopHonor
{
    public TopHonorState TopHonorState { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    public bool Participate { get; set; }
    public long LeaguePoint { get; set; }
    public long LeagueDefDeckBattlePower { get; set; }
    public bool TournamentParticipate { get; set; }
    public TournamentLevel TournamentLevel { get; set; }

    /// <summary>The player is still in the tournament.</summary>
    public bool TournamentWin { get; set; }

    public long TournamentPoint { get; set; }

    /// <summary>Attacks made in this round.</summary>
    public int TournamentCount { get; set; }

    public int TournamentMaxCount { get; set; }

    /// <summary>Pairs of slot and power.</summary>
    public List<KeyValuePair<int, long>>? TournamentDefTeamDeckBattlePowers { get; set; } = [];

    public TournamentLevel TournamentVoteUserLevel { get; set; }
    public bool TournamentVote { get; set; }

    /// <summary>The player's favourite is still in the tournament.</summary>
    public bool TournamentVoteWin { get; set; }

    public string? TournamentVoteNickname { get; set; }
}
