/*
 * Lays a hero out as one flat record of progress, arrays and stats, with nothing computed here.
 * The four arrays may each be null, and the passive skill ids and their lock flags are separate
 * arrays, so check both before pairing them by index.
 */
namespace QvApiModels.Hero.Admin;

/// <summary>Travels in <see cref="ListResponse"/>.</summary>
public sealed class HeroInventoryUnit
{
    public long Id { get; set; }
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
    public int PromoteCount { get; set; }
    public bool IsAwaken { get; set; }
    public int[]? SkillLevels { get; set; }
    public int[]? EquipLevels { get; set; }
    public int[]? PassiveSkillIds { get; set; }
    public bool[]? PassiveSkillLockedFlags { get; set; }
    public long CreatedAt { get; set; }
    public long UpdatedAt { get; set; }
    public int Atk { get; set; }
    public int Def { get; set; }
    public int Hp { get; set; }
    public int Mp { get; set; }
    public int CriticalChanceRateF3 { get; set; }
    public int CriticalDamageRateF3 { get; set; }
    public int AccuracyRateF3 { get; set; }
    public int DodgeRateF3 { get; set; }
    public int AttackTurn { get; set; }
}
