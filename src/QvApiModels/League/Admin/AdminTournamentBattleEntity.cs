using QvApiModels.League.TopHonor;

namespace QvApiModels.League.Admin;

/// <summary>Data of the league service as an administration tool sees it.</summary>
public sealed class AdminTournamentBattleEntity
{
    public int Slot { get; set; }
    public long Season { get; set; }
    public TournamentLevel TournamentLevel { get; set; }
    public long DefenceUserId { get; set; }
    public int Point { get; set; }
}
