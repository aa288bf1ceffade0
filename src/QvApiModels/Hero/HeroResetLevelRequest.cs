namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/reset/level.</summary>
public sealed class HeroResetLevelRequest : ITransactional
{
    [Required] public long SlotId { get; set; }
    [Required] public string? TransactionId { get; set; }
}
