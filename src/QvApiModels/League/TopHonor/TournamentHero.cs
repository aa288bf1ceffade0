/*
 * Pairs a unit's current and maximum hit points for the DefenceHeroes lists.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>A defender's hit points.</summary>
public sealed class TournamentHero
{
    public int MetaId { get; set; }
    public long CurrentHp { get; set; }
    public long MaxHp { get; set; }
}
