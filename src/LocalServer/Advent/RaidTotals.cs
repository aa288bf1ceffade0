using QvApiModels.ErrorCodes;

namespace LocalServer.Advent;

/// <summary>What a battle against the boss has added up to so far. None of it ever falls.</summary>
internal sealed record RaidTotals(long Damage, long Restore, int Combo)
{
    /// <summary>Far more than any battle gives, and little enough to add up without overflow.</summary>
    private const long Most = int.MaxValue;

    public static RaidTotals Of(long puzzleDamage, long skillDamage, long restore, int combo)
    {
        Refusal.If(puzzleDamage < 0 || skillDamage < 0 || restore < 0 || combo < 0, QvErrorCode.EC_INVALID_REQUEST, "A total is negative.");
        return new RaidTotals(Math.Min(puzzleDamage, Most) + Math.Min(skillDamage, Most), Math.Min(restore, Most), combo);
    }

    public bool IsNewerThan(RaidTotals other) => this != other && Damage >= other.Damage && Restore >= other.Restore && Combo >= other.Combo;
}
