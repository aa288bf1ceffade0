namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/reset/equipment.</summary>
public sealed class HeroResetEquipmentLevelRequest : ITransactional
{
    [Required] public long SlotId { get; set; }
    [Required] public string? TransactionId { get; set; }
}
