namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/reset/skill.</summary>
public sealed class HeroResetSkillLevelRequest : ITransactional
{
    [Required] public long SlotId { get; set; }
    [Required] public string? TransactionId { get; set; }
}
