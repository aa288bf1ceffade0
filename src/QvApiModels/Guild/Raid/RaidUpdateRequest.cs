using QvApiModels.InGameVerifier;

namespace QvApiModels.Guild.Raid;

/// <summary>The body of POST /guild/raid/battle/update.</summary>
public sealed class RaidUpdateRequest
{
    public int RaidBossId { get; set; }
    public int RaidLevel { get; set; }
    public int MonsterId { get; set; }
    public int MonsterLevel { get; set; }
    public int TurnCount { get; set; }

    /// <summary>Narrower than the battle's own figure: cap it.</summary>
    public int PuzzleDamage { get; set; }

    public long SkillDamage { get; set; }
    public InGameVerificationLog? InGameLog { get; set; }
}
