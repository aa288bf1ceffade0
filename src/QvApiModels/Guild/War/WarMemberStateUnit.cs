using QvApiModels.Hero;

namespace QvApiModels.Guild.War;

public sealed class WarMemberStateUnit : HeroInventoryUnitWithCostume
{
    public long MaxHp { get; set; }
    public long CurrentHp { get; set; }
}
