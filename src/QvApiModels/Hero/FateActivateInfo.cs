using QvApiModels.Hero.Enums;

namespace QvApiModels.Hero;

/// <summary>The player's progress on one condition of a fate's level.</summary>
public sealed class FateActivateInfo
{
    public FateActivateType FateActivateType { get; set; }
    public int FateActivateValue { get; set; }
}
