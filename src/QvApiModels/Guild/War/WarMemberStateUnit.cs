using QvApiModels.Hero;

namespace QvApiModels.Guild.War;

/// <summary>A defender with hit points.</summary>
public sealed class WarMemberStateUnit : HeroInventoryUnitWithCostume
{
    public long MaxHp { get; set; }
    public long CurrentHp { get; set; }
}
