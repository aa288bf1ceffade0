/*
 * Captures one hero's levels for a change message; the enclosing request holds the user and the
 * reason.
 */
namespace QvApiModels.Logs.Mq.Hero;

/// <summary>Travels in <see cref="HeroInfoChangeLogRequest"/>.</summary>
public sealed class HeroInfo
{
    public int SlotId { get; set; }
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
    public List<int>? SkillLevels { get; set; }
    public List<int>? EquipmentLevels { get; set; }
}
