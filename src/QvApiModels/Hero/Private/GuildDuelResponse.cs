/*
 * Gathers one user's power, fates and heroes for a guild duel, and prints them in a short form.
 */
namespace QvApiModels.Hero.Private;

/// <summary>The hero service's answer to another service.</summary>
public sealed class GuildDuelResponse
{
    public long UserId;
    public int BattlePower;
    public List<int>? Fates;
    public List<HeroInventoryUnitWithCostume>? Heroes;

    /// <summary>
    /// Printing also changes the object: a null Fates or Heroes is replaced by an empty list and
    /// stays so. Heroes appear by UnitMetaId alone.
    /// </summary>
    public override string ToString() =>
        $"UserId:{UserId} BattlePower:{BattlePower} Fates:{string.Join(", ", Fates ??= [])} "
        + $"Heroes:{string.Join(", ", (Heroes ??= []).Select(hero => hero.UnitMetaId))}";
}
