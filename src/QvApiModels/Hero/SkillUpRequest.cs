namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/skill-up.</summary>
public sealed class SkillUpRequest
{
    public long SlotId { get; set; }
    public int SkillUpCount { get; set; }
}
