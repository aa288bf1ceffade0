namespace QvApiModels.League.TopHonor;

/// <summary>What the lobby shows of the running season and the last winner.</summary>
public sealed class TopHonorLobby
{
    public TopHonorState TopHonorState { get; set; }
    public long EndAt { get; set; }
    public bool LeagueParticipate { get; set; }
    public bool TournamentParticipate { get; set; }
    public int TournamentCount { get; set; }
    public int TournamentMaxCount { get; set; }
    public long SeasonNumber { get; set; }
    public int WinnerThumbnailMetaId { get; set; }
    public int WinnerFrameMetaId { get; set; }
    public string? WinnerNickname { get; set; }
}
