using QvApiModels.Guild.War;

namespace QvApiModels.Guild.Admin;

/// <summary>Data of the guild service as an administration tool sees it.</summary>
public sealed class AdminWarBattleField
{
    public WarGuildInfo? WarGuildInfo { get; set; }
    public List<WarMemberState>? MemberStates { get; set; }
    public List<long>? DefenceRanks { get; set; }
}
